/*
 * Importing `App` begins the start-up work; its root is registered afterwards.
 */
import { registerRootComponent } from 'expo';

import { Root } from './App';

registerRootComponent(Root);
