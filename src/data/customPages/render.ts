import { isRecord, readNode, type NodeReader } from './nodeValues';
import type { BlockDescriptor, CtaProps, CustomPage } from './records';

const readMargins = ({ length }: NodeReader) => ({
  marginLeftAndRight: length('margin_left_and_right'),
  marginTopAndBottom: length('margin_top_and_bottom'),
});

const readTarget = ({ text, length }: NodeReader) => ({
  url: text('url'),
  orphanPageId: length('orphanPageId'),
});

const readCta = (node: NodeReader): CtaProps => ({
  ...readTarget(node),
  ...readMargins(node),
  label: node.text('label'),
  textColor: node.text('text_color'),
  backgroundColor: node.text('background_color'),
  buttonBackgroundColor: node.text('button_background_color'),
});

/** By the node's type in lower case. The server writes some names with an underscore, some without. */
const blocks = new Map<string, (node: NodeReader) => BlockDescriptor>([
  ['embed', ({ record }) => ({ type: 'Embed', props: { embed: record('embed') } })],
  ['customhtml', ({ record }) => ({ type: 'CustomHtml', props: { content: record('content') } })],
  [
    'featurecard',
    (node) => ({
      type: 'FeatureCard',
      props: {
        ...readTarget(node),
        image: node.imageOrOwnUrl('image'),
        alt: node.text('alt'),
        color: node.text('color'),
        title: node.text('title'),
        description: node.text('description'),
      },
    }),
  ],
  [
    'image_block',
    (node) => ({
      type: 'ImageBlock',
      props: {
        ...readMargins(node),
        image: node.image('image'),
        alt: node.text('alt'),
        borderRadius: node.record('border_radius'),
        backgroundColor: node.text('background_color'),
      },
    }),
  ],
  [
    'section_block',
    (node) => ({
      type: 'SectionBlock',
      props: {
        ...readMargins(node),
        image: node.image('image'),
        title: node.text('title'),
        alignment: node.text('alignment'),
        titleColor: node.text('titleColor'),
        description: node.text('description'),
        borderRadius: node.record('border_radius'),
        spaceBetween: node.length('space_between'),
        backgroundColor: node.text('background_color'),
        descriptionColor: node.text('descriptionColor'),
        paddingLeftAndRight: node.length('padding_left_and_right'),
        paddingTopAndBottom: node.length('padding_top_and_bottom'),
        contentBackgroundOpacityAndColor: node.text('content_background_opacity_and_color'),
      },
    }),
  ],
  ['primary_cta', (node) => ({ type: 'PrimaryCta', props: readCta(node) })],
  ['secondary_cta', (node) => ({ type: 'SecondaryCta', props: readCta(node) })],
]);

/**
 * The blocks of a page, in their order. Undefined for pages without blocks, such as home tabs that
 * show one of the app's own lists.
 */
export function render(page?: CustomPage | null): BlockDescriptor[] | undefined {
  if (!isRecord(page)) return undefined;
  const { meta, props, inlineAttachments } = page;
  if (isRecord(meta) && meta.type === 'hometabs' && meta.isDefaultPage === true) return undefined;
  const children = isRecord(props) ? props.children : undefined;
  const nodes = isRecord(children) ? children.value : undefined;
  if (!Array.isArray(nodes)) return undefined;
  return nodes.filter(isRecord).flatMap((node) => {
    const read = typeof node.type === 'string' && blocks.get(node.type.toLowerCase());
    return read ? [read(readNode(node, inlineAttachments))] : [];
  });
}
