import { DOMParser as DocumentParser, type Mark, type Node } from 'prosemirror-model';

import type { EditorHtml } from '../editorTypes';
import { chipAttributes, schema } from './schema';

const references: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
};
const escapeText = (text: string) => text.replace(/[&<>]/g, (sign) => references[sign]!);
const escapeValue = (text: string) => text.replace(/[&<>"]/g, (sign) => references[sign]!);

/**
 * Markup drops blanks that stand beside a tag or another blank, but for these. Pasted ones become
 * plain, as they do when the text is read again: the same text has one form.
 */
const keepBlanks = (text: string) =>
  text.replace(/\u00a0/g, ' ').replace(/^ | $| (?= )/g, '&nbsp;');

const startTag = ({ type, attrs }: Mark) => {
  const names = chipAttributes[type.name] ?? Object.keys(attrs);
  const values = names.map((name) => ` ${name}="${escapeValue(attrs[name])}"`);
  return `<${type.name}${values.join('')}>${attrs.icon ?? ''}`;
};

function writeLine(line: Node) {
  let html = '';
  let open: readonly Mark[] = [];
  const moveTo = (marks: readonly Mark[]) => {
    const firstNew = marks.findIndex((mark, depth) => !open[depth]?.eq(mark));
    const shared = firstNew < 0 ? marks.length : firstNew;
    for (const mark of open.slice(shared).reverse()) html += `</${mark.type.name}>`;
    for (const mark of marks.slice(shared)) html += startTag(mark);
    open = marks;
  };
  line.forEach((node) => {
    moveTo(node.marks);
    html += node.isText ? keepBlanks(escapeText(node.text!)) : '<br>';
  });
  moveTo([]);
  // A browser shows no line that is empty, nor the break that a line ends with.
  return line.lastChild?.isText ? `<div>${html}</div>` : `<div>${html}<br></div>`;
}

export const isEmpty = (text: Node) => text.childCount === 1 && text.firstChild!.childCount === 0;

export function toHtml(text: Node): EditorHtml {
  if (isEmpty(text)) return '';
  const lines: string[] = [];
  text.forEach((line) => lines.push(writeLine(line)));
  return lines.join('');
}

const parser = DocumentParser.fromSchema(schema);

/** Keeps what the editor knows, with its text; scripts, styles and whatever else there is go. */
export function fromHtml(html: EditorHtml): Node {
  const { body } = new DOMParser().parseFromString(
    html.replace(/&nbsp;|\u00a0/gi, ' '),
    'text/html',
  );
  for (const lineEnd of body.querySelectorAll(':is(div, p) > br:last-child')) {
    if (!lineEnd.nextSibling) lineEnd.remove();
  }
  return parser.parse(body, { preserveWhitespace: true });
}
