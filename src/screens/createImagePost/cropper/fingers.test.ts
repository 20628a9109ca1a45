import { anchorAt, follow } from './fingers';

const frame = { width: 400, height: 400 };
const start = { width: 800, height: 400, position: { x: -200, y: 0 }, frame };
const at = (x: number, y: number) => ({ x, y });

/** The point of the picture, in parts of it, that lies under a place of the frame. */
const under = ({ width, height, position }: typeof start, { x, y }: { x: number; y: number }) => [
  (x - position.x) / width,
  (y - position.y) / height,
];

test('one finger moves the picture, also out of the frame', () => {
  const anchor = anchorAt([at(100, 100)], start);
  expect(follow(anchor, [at(450, 90)], 2000)).toEqual({ ...start, position: { x: 150, y: -10 } });
});

test('two fingers keep under them what lay under them', () => {
  const before = [at(100, 100), at(200, 150)];
  const after = [at(60, 120), at(210, 195)];
  const pinched = follow(anchorAt(before, start), after, 2000);
  expect(pinched.width).toBeCloseTo(1200);
  after.forEach((finger, index) => {
    const [x = 0, y = 0] = under(pinched, finger);
    const [startX = 0, startY = 0] = under(start, before[index]!);
    expect([x, y]).toEqual([expect.closeTo(startX), expect.closeTo(startY)]);
  });
});

test.each([
  ['grows to twice its pixels', 1000, 10, 2000],
  ['shrinks to 70 % of the frame', 1000, 0.1, 280],
  ['keeps to that 70 % however few pixels it has', 100, 10, 280],
])('a pinched picture %s', (_, pixelWidth, factor, width) => {
  const anchor = anchorAt([at(200, 200), at(210, 200)], start);
  const pinched = follow(anchor, [at(200, 200), at(200 + 10 * factor, 200)], pixelWidth);
  expect(pinched.width).toBeCloseTo(width);
  expect(pinched.width / pinched.height).toBeCloseTo(2);
});

test('a lifted finger changes nothing until the other one moves', () => {
  const pinched = follow(anchorAt([at(0, 0), at(100, 0)], start), [at(0, 0), at(150, 0)], 2000);
  const anchor = anchorAt([at(150, 0)], pinched);
  expect(follow(anchor, [at(150, 0)], 2000)).toEqual(pinched);
  expect(follow(anchor, [at(155, 3)], 2000).position).toEqual({
    x: pinched.position.x + 5,
    y: pinched.position.y + 3,
  });
});
