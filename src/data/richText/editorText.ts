/** The text of what the composer's editor has written. Signs such as "<40 mm" are no tags. */
export const removeHtmlTags = (html: string) =>
  html.replace(/<[/!a-z][^>]*>/gi, '').replace(/&nbsp;/gi, ' ');

export const isBlank = (html: string) => !removeHtmlTags(html).trim();
