import { useColorScheme } from 'react-native';

const pictures: Record<'light' | 'dark', number> = {
  light: require('./placeholders/course-placeholder-light.png'),
  dark: require('./placeholders/course-placeholder-dark.png'),
};

/** Stands in for the cover of a course, a post or an event that has none. */
export const useCoursePlaceholder = () =>
  useColorScheme() === 'dark' ? pictures.dark : pictures.light;
