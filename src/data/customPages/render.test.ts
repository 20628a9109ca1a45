import type { CustomPage } from './records';
import { render } from './render';

const value = <T>(content: T) => ({ value: content });
const page = (nodes: unknown, meta: CustomPage['meta'] = {}, files?: unknown): CustomPage => ({
  meta,
  props: { children: value(nodes) },
  inlineAttachments: files,
});
const embed = { type: 'Embed', props: {} };

test.each([
  ['no page', undefined, undefined],
  ['a page without blocks', {}, undefined],
  ['something else in their place', page('blocks'), undefined],
  ['an empty list', page([]), []],
  ['a list of the app', page([embed], { type: 'hometabs', isDefaultPage: true }), undefined],
  ['a home tab', page([embed], { type: 'hometabs', isDefaultPage: false }), [embed]],
  ['another page', page([embed], { type: 'page', isDefaultPage: true }), [embed]],
])('%s', (_case, input, expected) => expect(render(input)).toEqual(expected));

test('only known kinds give a block, in their order', () => {
  const types = ['CustomHTML', 'feature_card', 'hometabs', 'imageblock', null, 'constructor'];
  const nodes = [...types.map((type) => ({ type })), null, 'embed', { type: 'FEATURECARD' }];
  expect(render(page(nodes))?.map(({ type }) => type)).toEqual(['CustomHtml', 'FeatureCard']);
});

test.each([
  ['featurecard', { signed_id: 'a', url: 'own' }, 'uploaded'],
  ['featurecard', { signed_id: 'gone', url: 'own' }, 'own'],
  ['section_block', { signed_id: 'a' }, 'uploaded'],
  ['section_block', { signed_id: 'gone', url: 'own' }, undefined],
  ['image_block', { signed_id: '', url: 'own' }, 'own'],
  ['image_block', 'own', undefined],
])('a %s with the image %j shows %s', (type, image, expected) => {
  const files = [null, { id: 'gone', url: 'wrong' }, { signed_id: 'a', url: 'uploaded' }];
  const [block] = render(page([{ type, props: { image: value(image) } }], {}, files)) ?? [];
  expect(block?.props).toHaveProperty('image', expected);
});

test('values pass unchanged, those of a wrong type count as absent', () => {
  const props = {
    label: value('GO'),
    orphanPageId: value(12),
    text_color: value({ red: 1 }),
    margin_top_and_bottom: value('12px'),
    url: 'no value',
  };
  const [first, second] = render(
    page([
      { type: 'primary_cta', props },
      { type: 'secondary_cta', props },
    ]),
  )!;
  expect(first).toEqual({
    type: 'PrimaryCta',
    props: { label: 'GO', orphanPageId: 12, marginTopAndBottom: '12px' },
  });
  expect(second!.props).toEqual(first!.props);
});
