/** The text of what the composer's editor has written. */
export const removeHtmlTags = (html: string) =>
  html.replace(/<[^>]*>/g, '').replace(/&nbsp;/gi, ' ');

export const isBlank = (html: string) => !removeHtmlTags(html).trim();
