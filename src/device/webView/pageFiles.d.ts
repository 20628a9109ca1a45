declare module '*.html' {
  const text: string;
  export default text;
}

/** The script `name.page.ts` with all that it imports, for `callPage`. */
declare module '*.packed' {
  const text: string;
  export default text;
}
