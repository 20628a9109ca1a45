/** "HTTPS://Kovalo.Example/Guide" leads to "https://kovalo.example/Guide": case matters in paths. */
export const lowerCaseHost = (address: string) =>
  address.replace(/^([a-z][a-z\d+.-]*:\/\/)?[^/?#]*/i, (start) => start.toLowerCase());
