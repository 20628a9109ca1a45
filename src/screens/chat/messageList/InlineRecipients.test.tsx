import { screen } from '@testing-library/react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';

import { InlineRecipients } from './InlineRecipients';

const people = ['Ben Okafor', 'Chiara Conti', 'Dev Rao', 'Eli Sand'].map((name, id) => ({
  id,
  name,
}));

test.each([
  [2, 1, 'Ben Okafor'],
  [4, 3, 'Ben, Chiara, Dev'],
  [5, 4, 'Ben, Chiara, Dev, Eli'],
  [60, 4, 'Ben, Chiara, Dev, Eli + 55'],
])('a room of %i of whom %i are known begins with "%s"', (count, known, title) => {
  renderWithTheme(
    <InlineRecipients recipientsCount={count} recipientsPreview={people.slice(0, known)} />,
  );
  expect(screen.getByText(title)).toBeTruthy();
});
