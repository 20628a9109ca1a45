/** Hands a text, mostly an address, to the system's share sheet. */
export type ShareText = (text: string) => Promise<unknown>;
