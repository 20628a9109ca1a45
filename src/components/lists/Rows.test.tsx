import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Rows } from './Rows';

test('a record that can’t be drawn takes no more than its own row', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const posts = [{ author: { name: 'Ana' } }, { author: undefined }, { author: { name: 'Ben' } }];
  render(<Rows data={posts} renderItem={({ author }) => <Text>{author!.name}</Text>} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['Ana', 'Ben']);
});

test('records with one id, such as a post and a lesson, go with their data', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const draw = (...names: string[]) => (
    <Rows data={names.map((name) => ({ id: name.length, name }))} renderItem={renderName} />
  );
  const renderName = ({ name }: { name: string }) => <Text>{name}</Text>;
  const { rerender } = render(draw('Clay', 'Wood'));
  rerender(draw('Paper'));
  // What is on the screen: React itself has forgotten a row that it left behind.
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/Clay|Wood/);
});
