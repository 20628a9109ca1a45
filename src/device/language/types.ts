/** The language code of the first of the device's preferred locales, "en" when there is none. */
export type GetDeviceLanguage = () => string;
