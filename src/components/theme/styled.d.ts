/*
 * Types the default theme of styled-components as the app's own theme.
 */
import type { Theme } from './theme';

declare module 'styled-components/native/dist/models/ThemeProvider' {
  export interface DefaultTheme extends Theme {}
}
