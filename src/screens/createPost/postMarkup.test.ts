import { getPostMarkup } from './postMarkup';

test.each([
  ['a\r\nb\nc', [], '<div>a<br />b<br />c</div>'],
  ['Hi {@}[Ann & Co](42)', [], '<div>Hi {trix-attachment-type:mention-id:42}</div>'],
  ['a <b c, a > b & "c"', [], '<div>a &lt;b c, a &gt; b &amp; "c"</div>'],
  ['', ['X'], '<div><div> <div>{trix-attachment-sgid:X}</div></div></div>'],
  [
    '<\n',
    ['X', 'Y='],
    '<div><div>&lt;<br /> <div>{trix-attachment-sgid:X}</div> <div>{trix-attachment-sgid:Y=}</div></div></div>',
  ],
])('%j with the uploads %j goes out as %s', (text, uploadIds, markup) => {
  expect(getPostMarkup(text, uploadIds)).toBe(markup);
});
