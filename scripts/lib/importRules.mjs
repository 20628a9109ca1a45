/*
 * A lint plugin whose one rule keeps imports inside `src/` pointing one way. For a linted file,
 * `create` works out its folder and that folder's line in `ORDER`, and the visitor it returns
 * judges import declarations against them. Package names are passed over.
 */
import { posix } from 'node:path';

/**
 * The folders of `src/`: each imports only from its own line and those above. Features without a line
 * of their own stand at `screens` and take nothing from each other.
 */
const ORDER = [
  ['utils'],
  ['device', 'i18n'],
  ['config'],
  ['components'],
  ['api'],
  ['routes'],
  ['data'],
  ['richText'],
  ['screens/shared'],
  ['screens/webPages'],
  ['screens/members'],
  ['screens/moderation'],
  ['screens/leaderboard'],
  ['screens/comments'],
  ['screens/customPages'],
  ['screens/paywalls'],
  ['screens/posts'],
  ['screens/feed'],
  ['screens/spaces'],
  ['screens/chat'],
  ['screens/search'],
  ['screens/hostedEditors'],
  ['screens/createPost'],
  ['screens'],
  ['navigation'],
  ['app'],
];

const getFolder = (path) => path.match(/^screens\/[^/]+|^[^/]+/)[0];

function getLine(folder) {
  const line = ORDER.findIndex((folders) => folders.includes(folder));
  return line < 0 && folder.startsWith('screens/') ? getLine('screens') : line;
}

const importOrder = {
  create(context) {
    const [, file] = context.filename.replaceAll('\\', '/').split('/src/');
    const own = getFolder(file);
    const line = getLine(own);
    // Two features without a line both get the index of `screens`, so `<` refuses them to each
    // other; `device` and `i18n` pass through `includes`.
    const isAllowed = (folder) =>
      folder === own || ORDER[line].includes(folder) || getLine(folder) < line;

    return {
      ImportDeclaration({ source, importKind }) {
        const name = source.value;
        if (!/^(@|\.\.?)\//.test(name)) return;
        // In `screens/chat/Room.tsx`, `../feed/Row` becomes `screens/feed/Row`; `@/api/x` becomes
        // `api/x` anywhere.
        const path = name.startsWith('@') ? name.slice(2) : posix.join(posix.dirname(file), name);
        // Only a whole `import type` statement gets this exception to the order.
        const isRecordType = importKind === 'type' && /^(data|routes)\//.test(path);
        if (isRecordType || isAllowed(getFolder(path))) return;
        const message = `${own}/ takes nothing from ${getFolder(path)}/: see scripts/lib/importRules.mjs`;
        context.report({ node: source, message });
      },
    };
  },
};

export default { meta: { name: 'app' }, rules: { 'import-order': importOrder } };
