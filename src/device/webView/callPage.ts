type Call<Page> = {
  [Name in keyof Page & string]: Page[Name] extends (...values: infer Values) => unknown
    ? [name: Name, ...values: Values]
    : never;
}[keyof Page & string];

/**
 * Writes a script that calls a function which the page's own script exports. Every value goes in as a
 * literal, so that no text can become a part of the script.
 */
export const callPage =
  <Page>() =>
  (...[name, ...values]: Call<Page>) =>
    `kovaloPage.${name}(${values.map((value) => JSON.stringify(value)).join(', ')});`;
