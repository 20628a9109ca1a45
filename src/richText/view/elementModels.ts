import {
  HTMLContentModel,
  HTMLElementModel,
  type HTMLElementModelRecord,
} from '@native-html/render';

/** Blocks of their own whose content, if any, is left to their renderers. */
const BLOCK_TAGS = [
  'img',
  'video',
  'video-preview',
  'audio',
  'file',
  'file-block',
  'embed',
  'opengraph',
  'poll',
  'cta',
  'iframe',
  // Without a renderer in any table it stays invisible, and so does everything inside it.
  'action-text-attachment',
];

const createModel = (tagName: string, contentModel: HTMLContentModel) =>
  HTMLElementModel.fromCustomModel({
    tagName,
    contentModel,
    isOpaque: contentModel === HTMLContentModel.block,
  });

export const RichTextElementModels: HTMLElementModelRecord = {
  ...Object.fromEntries(BLOCK_TAGS.map((tag) => [tag, createModel(tag, HTMLContentModel.block)])),
  mention: createModel('mention', HTMLContentModel.textual),
  entity: createModel('entity', HTMLContentModel.textual),
  mark: createModel('mark', HTMLContentModel.mixed),
};
