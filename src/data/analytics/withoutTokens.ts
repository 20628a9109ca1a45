/** An address as analytics may have it: session and invitation tokens open doors. */
export const withoutTokens = (url: string) =>
  url.replace(/(?<=[?&])\w*token=[^&#]*&?/gi, '').replace(/[?&](?=#|$)/, '');
