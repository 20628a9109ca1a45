import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { HStack } from './HStack';
import { VStack } from './VStack';

const gaps = (style: object) =>
  screen.root.children.filter(
    (child) =>
      typeof child !== 'string' && JSON.stringify(child.props.style) === JSON.stringify(style),
  ).length;

test.each([
  ['absent children', [<Text key="a">a</Text>, null, false, <Text key="b">b</Text>], 1],
  [
    'a fragment with an absent child',
    <>
      <Text>a</Text>
      {null}
      <Text>b</Text>
      <Text>c</Text>
    </>,
    2,
  ],
  ['one child', <Text key="a">a</Text>, 0],
])('%s leave no double gap', (_, children, expected) => {
  render(<VStack spacing={8}>{children}</VStack>);
  expect(gaps({ marginBottom: 8 })).toBe(expected);
});

test('own properties win over the style, which wins over the defaults', () => {
  render(<HStack style={{ marginTop: 1, alignItems: 'flex-end', flexShrink: 1 }} marginTop={2} />);
  expect(screen.root).toHaveStyle({ marginTop: 2, alignItems: 'flex-end', flexShrink: 1 });
});
