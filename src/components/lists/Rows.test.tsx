import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Rows } from './Rows';

test('a record that can’t be drawn takes no more than its own row', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const posts = [{ author: { name: 'Ana' } }, { author: undefined }, { author: { name: 'Ben' } }];
  render(<Rows data={posts} renderItem={({ author }) => <Text>{author!.name}</Text>} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['Ana', 'Ben']);
});
