/**
 * Writes a script that calls a function which the page's own script exports. Every value goes in as a
 * literal, so that no text can become a part of the script.
 */
export const callPage =
  <Page>() =>
  <Name extends keyof Page & string>(
    name: Name,
    ...values: Page[Name] extends (...given: infer Given) => unknown ? Given : never
  ) =>
    `kovaloPage.${name}(${values.map((value) => JSON.stringify(value)).join(', ')});`;
