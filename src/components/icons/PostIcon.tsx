import { createIcon, type IconProps } from './createIcon';

const Post = createIcon(
  'M4.5 1.5h10a2.5 2.5 0 0 1 2.5 2.5v12a2.5 2.5 0 0 1-2.5 2.5h-10a2.5 2.5 0 0 1-2.5-2.5v-12a2.5 2.5 0 0 1 2.5-2.5zM6 6.5h7M6 10h7M6 13.5h3.5',
  { viewBox: '0 0 19 20' },
);

/** Keeps its measures whatever size it is given. */
export function PostIcon(props: IconProps) {
  return <Post {...props} width={20} height={18} />;
}
