/** A short system message at the bottom of the screen; nothing waits for it. */
export type ShowSystemToast = (text: string) => void;
