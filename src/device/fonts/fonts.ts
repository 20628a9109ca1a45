import { loadAsync } from 'expo-font';

import * as faces from './faces';

export const loadFonts = () => loadAsync({ ...faces });
