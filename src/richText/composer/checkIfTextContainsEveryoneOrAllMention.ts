const EVERYONE = /(^|[^\p{L}\p{N}_])@(all|everyone)(?![\p{L}\p{N}_])/iu;

/** Whether a text, which may be markup, notifies everyone. */
export const checkIfTextContainsEveryoneOrAllMention = (text: string) => EVERYONE.test(text);
