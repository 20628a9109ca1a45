/*
 * Serves the web editors for a new post, an existing post and a comment. A route finds the member
 * and the text and describes them as an `Editor`; `editorPage` makes HTML of it and puts the data
 * into the script as JSON. In the browser, `pageScript` draws one element for each block, rebuilds
 * the document on submit and sends it to the address in `save`. Nothing is stored by the routes
 * here: saving is a call to the mobile API, after which a hook of `webview` receives the answer.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import type { TipTapDoc, TrixBody } from '../../src/data/richText/records';
import { found } from '../server/refusal';
import { memberOf } from '../world/lookup';
import type { CommunityState, Member } from '../world/types';
import { communityOf } from './accountPages';
import { escapeHtml, sendPage, type Page } from './html';
import { visitorOf } from './webSession';

/**
 * What is left out shapes the page: without `name` there is no title field, without `spaces` no
 * choice of space, and without `document` the text starts empty.
 */
type Editor = {
  title: string;
  /** The hook of `webview` that the page calls once the text is saved. */
  hook: 'onSavePost' | 'onSaveComment';
  /**
   * The path may contain `:space`, which the script replaces at submit with the id chosen in the
   * select. An editor with that placeholder therefore has to bring `spaces`.
   */
  save: { method: 'POST' | 'PUT'; path: string };
  name?: string;
  document?: TipTapDoc;
  /** Files that stand below the text. */
  attachments?: string[];
  /** The spaces to choose from. */
  spaces?: { id: number; name: string }[];
  /**
   * Decides the form of the request: a comment is sent wrapped in `comment`, a post with `name`
   * beside its text. Since the script then reads the title field, an editor that is not for a
   * comment must have a `name`.
   */
  isComment?: boolean;
};

/** The editors of posts and comments, which know the member by the token in their address. */
export function editorPages(app: FastifyInstance) {
  // Wraps a drawing function so that it runs only with a community and one of its members. Each of
  // the editors below gets its data through this one place.
  const editor =
    (draw: (community: CommunityState, member: Member, id: number) => Editor) =>
    async (request: FastifyRequest) => {
      const community = communityOf(request);
      const member = found(memberOf(community, found(visitorOf(request)).id));
      // The address for a new post has no id, so the number is `NaN` there; `newPostEditor` does
      // not take that argument.
      return draw(community, member, Number((request.params as { id?: string }).id));
    };
  const pages = {
    '/tiptap_webview/posts/new': editor(newPostEditor),
    '/tiptap_webview/posts/:id/edit': editor(postEditor),
    '/tiptap_webview/comments/:id/edit': editor(commentEditor),
  };
  // The handlers differ only in the function that draws. Awaiting it here lets a refusal reject
  // the handler's promise, which Fastify answers as an error. The query goes along separately
  // because the page needs its token for saving and `space_id` for the preselection.
  for (const [path, draw] of Object.entries(pages)) {
    app.get(path, async (request, reply) => {
      const query = request.query as { token: string; space_id?: string };
      return sendPage(reply, editorPage(await draw(request), query));
    });
  }
}

const api = '/api/mobile/v1/community';

/**
 * Offers only basic spaces that the member has joined. The name is an empty string rather than
 * `undefined`, because that is what makes the title field appear.
 */
const newPostEditor = (community: CommunityState, member: Member): Editor => ({
  title: 'New post',
  hook: 'onSavePost',
  save: { method: 'POST', path: `${api}/${community.id}/spaces/:space/posts` },
  name: '',
  spaces: community.spaces.filter(
    ({ space_type, memberIds }) => space_type === 'basic' && memberIds.has(member.id),
  ),
});

/**
 * The space in the save path is the post's own, and no `spaces` are given, so the editor cannot
 * move a post elsewhere.
 */
function postEditor(community: CommunityState, _member: Member, postId: number): Editor {
  const post = found(community.posts.find(({ id }) => id === postId));
  return {
    title: 'Edit post',
    hook: 'onSavePost',
    save: { method: 'PUT', path: `${api}/${community.id}/spaces/${post.spaceId}/posts/${postId}` },
    name: post.name,
    document: documentOf(post),
  };
}

/**
 * Without a `name` the page has no title field. The attachments' signed ids are only carried
 * along: the page neither shows nor changes them, and sends them back with the text. If the
 * comment has none, the key is `undefined` and drops out of the JSON.
 */
function commentEditor(community: CommunityState, _member: Member, commentId: number): Editor {
  const comment = found(community.comments.find(({ id }) => id === commentId));
  return {
    title: 'Edit comment',
    hook: 'onSaveComment',
    save: { method: 'PUT', path: `${api}/${community.id}/comments/${commentId}` },
    document: documentOf(comment),
    attachments: comment.richBody?.attachments?.map(({ signed_id: id }) => id),
    isComment: true,
  };
}

type Text = { richBody?: { body?: TipTapDoc | null }; legacyBody?: TrixBody; plainText: string };

/**
 * A rich body wins whenever there is one; if it is missing or null, each line of the plain text
 * becomes a paragraph. "One", an empty line and "Two" give three paragraphs, the middle one with
 * an empty text, and an empty plain text gives one such paragraph.
 */
const documentOf = ({ richBody, plainText }: Text): TipTapDoc =>
  richBody?.body ?? {
    type: 'doc',
    content: plainText
      .split('\n')
      .map((text) => ({ type: 'paragraph', content: [{ type: 'text', text }] })),
  };

/**
 * The escape keeps a closing script tag inside a member's text from ending the page's script;
 * JavaScript reads it back as the same character. `value` must not be `undefined`, for which
 * `JSON.stringify` returns no string, so a missing document is passed as an empty list.
 */
const json = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * This follows the shared style in the head, so rules of equal weight win here, such as the body's
 * padding. The column layout lets only `main` scroll and keeps the footer with its button in view.
 * The hint in `#text` depends on the element having no children at all.
 */
const style = `<style>
  html, body { height: 100%; }
  body { display: flex; flex-direction: column; padding: 0; }
  form { display: flex; flex-direction: column; flex: 1; min-height: 0; }
  main { flex: 1; overflow: auto; padding: 12px 20px; }
  select, #name { width: 100%; padding: 10px 0; border: 0; background: none; color: inherit; font: inherit; }
  #name { font: 700 24px system-ui, sans-serif; field-sizing: content; resize: none; }
  #text { min-height: 160px; outline: none; }
  #text:empty::before { content: 'Write something...'; color: var(--soft); }
  #text > * { margin: 0 0 12px; }
  #text > [contenteditable=false] { padding: 8px 12px; border-radius: 12px; background: var(--card); color: var(--soft); }
  footer { display: flex; align-items: center; gap: 12px; padding: 8px 20px; border-top: 1px solid #8884; }
  #problem { flex: 1; margin: 0; color: #d92d20; font-size: 14px; }
  footer button { width: auto; margin: 0; padding: 9px 20px; }
  button:disabled { opacity: .5; }
</style>`;

function editorPage(editor: Editor, query: { token: string; space_id?: string }): Page {
  const { title, name, spaces, save, hook, isComment = false } = editor;
  const options = spaces?.map(({ id, name: label }) => {
    // The query holds text and the space a number, hence the conversion: id 5 matches
    // `space_id=5`. If none matches, the browser selects the first option.
    const selected = String(id) === query.space_id ? ' selected' : '';
    return `<option value="${id}"${selected}>${escapeHtml(label)}</option>`;
  });
  // Compared with `undefined` on purpose: an empty name is a post that still needs its title, and
  // a plain truth test would remove the field.
  const nameField =
    name === undefined
      ? ''
      : `<textarea id="name" rows="1" aria-label="Title" placeholder="Title">${escapeHtml(name)}</textarea>`;
  // `editor` and `blocks` have to be declared before `pageScript`, which reads them as soon as it
  // runs. Each drawn element remembers its block's index, and that is how saving finds the
  // original again. If the member edits the second of three paragraphs, the first and third are
  // sent with their marks and attributes, while the second keeps its type and attributes but gets
  // a single plain text.
  return {
    title,
    head: style,
    body: `<form><main>
      ${options ? `<select id="space" aria-label="Space">${options.join('')}</select>` : ''}${nameField}
      <div id="text" role="textbox" aria-label="Text" aria-multiline="true" contenteditable></div>
      </main><footer><p id="problem" role="alert"></p><button>Save</button></footer></form>`,
    script: `
      var editor = ${json({ ...save, hook, token: query.token, isComment, attachments: editor.attachments })};
      var blocks = ${json(editor.document?.content ?? [])};
      ${pageScript}`,
  };
}

/** Blocks that the member leaves alone keep all that is in them; a changed one becomes plain text. */
const pageScript = `
  webview.setAppearance = function (scheme) {
    document.documentElement.style.colorScheme = scheme;
  };
  var text = document.getElementById('text');
  var problem = document.getElementById('problem');
  var button = document.querySelector('footer button');
  function read(node) {
    return node.text || (node.content || []).map(read).join('') || node.kovalo_ios_fallback_text || '';
  }
  // The app's own editor leaves a lone text without a paragraph.
  blocks = blocks.map(function (block) {
    return block.type === 'text' ? { type: 'paragraph', content: [block] } : block;
  });
  blocks.forEach(function (block, index) {
    var element = document.createElement(block.type === 'heading' ? 'h3' : 'p');
    element.dataset.index = index;
    element.textContent = read(block) || (block.type === 'paragraph' ? '' : block.type);
    if (block.type !== 'paragraph' && block.type !== 'heading') element.contentEditable = false;
    if (!element.textContent) element.appendChild(document.createElement('br'));
    text.appendChild(element);
  });
  function write() {
    return Array.from(text.childNodes).map(function (element) {
      var words = element.textContent;
      var block = element.dataset && blocks[element.dataset.index];
      if (block && (element.isContentEditable === false || words === read(block))) return block;
      var kind = block ? { type: block.type, attrs: block.attrs } : { type: 'paragraph' };
      return Object.assign(kind, { content: words ? [{ type: 'text', text: words }] : [] });
    });
  }
  document.execCommand('defaultParagraphSeparator', false, 'p');
  document.querySelector('form').addEventListener('submit', function (event) {
    event.preventDefault();
    var name = document.getElementById('name');
    var space = document.getElementById('space');
    var written = { tiptap_body: { body: { type: 'doc', content: write() }, attachments: editor.attachments } };
    problem.textContent = '';
    button.disabled = true;
    fetch(editor.path.replace(':space', space && space.value), {
      method: editor.method,
      headers: { 'Content-Type': 'application/json', Authorization: 'Token ' + editor.token },
      body: JSON.stringify(
        editor.isComment ? { comment: written } : Object.assign({ name: name.value }, written)
      ),
    }).then(function (response) {
      return response.json().then(function (answer) {
        if (!response.ok) throw new Error(answer.message);
        // The page names the space of a post by its id.
        webview[editor.hook](Object.assign({ space_id: answer.space && answer.space.id }, answer));
      });
    }).catch(function (error) {
      problem.textContent = error.message || 'This could not be saved.';
    }).finally(function () { button.disabled = false; });
  });`;
