import type { AlertButton } from 'react-native';

/** The first three arguments of React Native's `Alert.alert`. */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
