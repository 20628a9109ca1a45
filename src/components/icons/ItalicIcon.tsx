import { createIcon } from './createIcon';

export const ItalicIcon = createIcon('M15.83 3.33l-7.5 0m3.34 13.34l-7.5 0m8.33-13.34l-5 13.34');
