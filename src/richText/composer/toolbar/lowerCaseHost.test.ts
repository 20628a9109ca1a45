import { lowerCaseHost } from './lowerCaseHost';

test.each([
  ['HTTPS://Kovalo.Example/Guide?Id=Ab#Top', 'https://kovalo.example/Guide?Id=Ab#Top'],
  ['Kovalo.Example/Guide', 'kovalo.example/Guide'],
  ['Kovalo.Example?Id=Ab', 'kovalo.example?Id=Ab'],
  ['', ''],
])('%s', (typed, address) => {
  expect(lowerCaseHost(typed)).toBe(address);
});
