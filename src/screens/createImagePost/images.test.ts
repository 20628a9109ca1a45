import { addPicked, type PostImageAsset } from './images';

const image = (uri: string, assetId?: string): PostImageAsset => ({
  uri,
  assetId,
  type: 'image',
  width: 1,
  height: 1,
});

test('picked images follow the others; one that was there already moves to the end', () => {
  const [a, b, c] = [image('a', '1'), image('b'), image('c', '3')];
  // The phone has copied the first one again.
  const picked = [image('d'), image('a-copy', '1'), image('b')];
  expect(addPicked([a, b, c], picked)).toEqual([c, image('d'), a, b]);
});
