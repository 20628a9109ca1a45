import { aspectRatios, findClosestAspectRatioIndex } from './aspectRatios';
import {
  cover,
  fitIntoFrame,
  getCentredRectangle,
  getCropRectangle,
  settle,
  toWholePixels,
} from './cropGeometry';

const size = (width: number, height: number) => ({ width, height });
const frame = size(400, 400);
const wide = size(2000, 1000);

const placed = (width: number, height: number, x: number, y: number) => ({
  width,
  height,
  position: { x, y },
  frame,
});

test.each([
  ['wide', wide, placed(800, 400, -200, 0)],
  ['upright', size(300, 400), placed(400, 534, 0, -67)],
  ['smaller than the frame', size(10, 10), placed(400, 400, 0, 0)],
])('a picture that is %s covers the frame from its middle', (_, picture, expected) => {
  expect(cover(picture, frame)).toEqual(expected);
});

test.each([
  ['a gap at the left and the top', placed(900, 450, 20, 30), placed(900, 450, 0, 0)],
  ['a gap at the right and the bottom', placed(900, 450, -510, -60), placed(900, 450, -500, -50)],
  ['no gap', placed(900, 450, -33.5, -7), placed(900, 450, -33.5, -7)],
  ['a picture lower than the frame', placed(600, 300, -50, 20), placed(800, 400, -200, 0)],
])('let go with %s', (_, left, expected) => {
  expect(settle(left, wide)).toEqual(expected);
});

test('the cut is what the frame shows, also in a frame of another size', () => {
  const moved = placed(800, 400, -200, 0);
  const expected = { originX: 500, originY: 0, width: 1000, height: 1000 };
  for (const state of [moved, fitIntoFrame(moved, size(250, 250))]) {
    expect(toWholePixels(getCropRectangle(state, wide), wide)).toEqual(expected);
  }
});

test.each([
  [1, { originX: 50, originY: 0, width: 300, height: 300 }],
  [0.8, { originX: 80, originY: 0, width: 240, height: 300 }],
  [16 / 9, { originX: 0, originY: 37.5, width: 400, height: 225 }],
])('an untouched picture of 400 × 300 at the ratio %s', (ratio, expected) => {
  expect(getCentredRectangle(size(400, 300), ratio)).toEqual(expected);
});

test.each([
  ['is cut to whole pixels', [10.6, 37.5, 99.7, 225.2], [11, 38, 100, 225]],
  ['never begins before the picture', [-0.6, -3, 100, 100], [0, 0, 100, 100]],
  ['never reaches beyond it', [350.4, 250, 50, 50.6], [350, 249, 50, 51]],
  ['is never larger than it', [0, 0, 400.6, 301], [0, 0, 400, 300]],
  ['is never empty', [399.8, 0, 0.2, 0.3], [399, 0, 1, 1]],
])('a part %s', (_, part, expected) => {
  const rectangle = ([originX = 0, originY = 0, width = 0, height = 0]: number[]) => ({
    originX,
    originY,
    width,
    height,
  });
  expect(toWholePixels(rectangle(part), size(400, 300))).toEqual(rectangle(expected));
});

test.each([
  [size(4, 3), 1],
  [size(3, 4), 0.8],
  [size(900, 1000), 1],
  [size(1920, 1080), 16 / 9],
])('a first picture of %o gets the ratio %s', (picture, ratio) => {
  expect(aspectRatios[findClosestAspectRatioIndex(picture)]).toBe(ratio);
});
