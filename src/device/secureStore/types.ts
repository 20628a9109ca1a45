/** Small secrets under string keys, encrypted by the phone. Keys take letters, digits, ".", "-" and "_". */
export type SecureStore = {
  getSecureItem: (key: string) => Promise<string | null>;
  setSecureItem: (key: string, value: string) => Promise<void>;
  deleteSecureItem: (key: string) => Promise<void>;
};
