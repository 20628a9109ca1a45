import { isValidUrl, parsePixelValue } from './typedValues';

test.each([
  ['https://acme.example/path?q=1#part', true, true],
  ['https://acme.community', true, true],
  ['acme.example/path', false, true],
  ['42', false, false],
  ['https://acme.example/a b', false, false],
  ['ftp://acme.example', false, false],
  ['', false, false],
  [null, false, false],
])('%j is an address: %s; without a protocol: %s', (value, withProtocol, without) => {
  expect([isValidUrl(value), isValidUrl(value, false)]).toEqual([withProtocol, without]);
});

test.each([
  ['12px', 12],
  ['12.5px', 12],
  [' -8', -8],
  [8.5, 8.5],
  ['px', Number.NaN],
  [null, undefined],
])('%j is %s points', (value, expected) => {
  expect(parsePixelValue(value)).toBe(expected);
});
