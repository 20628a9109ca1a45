/** A browser lets no page do so. */
export const emptyCache = async (): Promise<unknown> => undefined;
