import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

export type LayerProps = { isShown: boolean; children: ReactNode };

/** The style of a navigator's tabs while another one is shown. */
export type CoveredTab = ViewStyle | undefined;
