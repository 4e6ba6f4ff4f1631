// Finds the texts that the app looks up in its translations. Run by itself, it puts the tables in order and tells
// what they miss.
/* global __dirname */
const { readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const ts = require('typescript');

const sources = join(__dirname, '../src');

/** Where texts stand that are looked up elsewhere: whole files, or the constants and functions after the "#". */
const CHOSEN_TEXTS = [
  'cheer/celebrity/menus/report-reason-form.tsx#OWN_WORDS',
  'cheer/favorites/favorite-celebrity-list.tsx',
  'cheer/request/header.tsx',
  'cheer/request/request-celebrity-form-schema.ts',
  'cheer/request/request-celebrity-screen.tsx',
  'cheer/search/use-toggle-favorite.ts',
  'design/date/formats.ts',
  'frame/errors/failure-texts.ts',
  'frame/errors/handlers.ts',
  'frame/forms/nickname-text.ts',
  'frame/signed-out/onboarding-screen.tsx',
  'frame/suspension/penalty-reasons.ts',
  'frame/tabs/tab-configs.ts',
  'frame/user-type/user-type-page.tsx',
  'frame/user-type/user-type.ts#UserTypeLabelMap',
  'service-calendar/preview-items.ts',
  'service-calendar/vocabulary.ts',
  'settings/information-list-items.tsx#NoticeListItem,PatchNoteListItem,TermsOfUseListItem,PrivacyPolicyListItem',
  'soldiers/calculator/legacy/soldier-footer.tsx',
  'soldiers/list/guide.tsx',
  'soldiers/list/order-mutations.ts',
  'soldiers/records/form/promotion-dates-list-item.tsx',
  'soldiers/records/form/soldier-form-schema.ts',
  'soldiers/records/form/use-submit-soldier-form.ts',
  'soldiers/records/themes.ts',
  'themes/profile-editor/theme-tab/theme-tab.tsx',
  'themes/purchase/use-purchase-theme.ts',
  'themes/theme-product.ts',
];

/** Names that the server sends. */
const SENT_TEXTS = [
  '스팸, 광고',
  '음란성, 선정성 글',
  '욕설, 비속어, 혐오 발언',
  '군 보안 위반',
  '개인정보 노출',
];

/** Looked up, but the same in every language. */
const UNTRANSLATED = ['남은 복무일 중 일과일 비율', '무기한', '오늘', '블랙', '팬', 'ROTC'];

const isKorean = (text) => /[가-힣]/.test(text);

/** The texts that an expression can be, as far as they are written in it. */
function textsOf(node) {
  if (ts.isStringLiteralLike(node)) return [node.text];
  if (ts.isConditionalExpression(node)) return [...textsOf(node.whenTrue), ...textsOf(node.whenFalse)];
  if (ts.isParenthesizedExpression(node) || ts.isJsxExpression(node)) return textsOf(node.expression);
  if (ts.isBinaryExpression(node)) return [...textsOf(node.left), ...textsOf(node.right)];
  return [];
}

/** What a call of `t` or a text with styled parts looks up. */
function lookedUp(node) {
  if (ts.isJsxAttribute(node) && node.name.text === 'i18nKey') return textsOf(node.initializer);
  if (!ts.isCallExpression(node)) return [];
  const { expression, arguments: given } = node;
  const name = ts.isPropertyAccessExpression(expression) ? expression.name : expression;
  return name.text === 't' && given[0] ? textsOf(given[0]) : [];
}

function findTranslationKeys() {
  const found = new Set(SENT_TEXTS);
  const add = (texts) => texts.filter(isKorean).forEach((text) => found.add(text));
  const read = (path) => {
    const kind = path.endsWith('x') ? ts.ScriptKind.TSX : ts.ScriptKind.TS;
    return ts.createSourceFile(
      path,
      readFileSync(join(sources, path), 'utf8'),
      ts.ScriptTarget.Latest,
      true,
      kind,
    );
  };
  const walk = (node, see) => {
    see(node);
    ts.forEachChild(node, (child) => walk(child, see));
  };

  for (const path of readdirSync(sources, { recursive: true })) {
    if (/\.tsx?$/.test(path) && !/\.test\.|\.d\.ts$/.test(path))
      walk(read(path), (node) => add(lookedUp(node)));
  }
  for (const place of CHOSEN_TEXTS) {
    const [path, names] = place.split('#');
    const file = read(path);
    const parts = names ? [] : [file];
    walk(file, (node) => {
      if (names?.split(',').includes(node.name?.text)) parts.push(node);
    });
    for (const part of parts) {
      walk(part, (node) => {
        if (ts.isStringLiteralLike(node)) add([node.text]);
        // A choice's name can be its text.
        if (ts.isPropertyAssignment(node) && ts.isIdentifier(node.name)) add([node.name.text]);
      });
    }
  }
  return [...found].filter((text) => !UNTRANSLATED.includes(text)).toSorted();
}

function orderTables() {
  const keys = findTranslationKeys();
  const folder = join(sources, 'translations');
  for (const name of readdirSync(folder).filter((file) => file.endsWith('.json'))) {
    const table = JSON.parse(readFileSync(join(folder, name), 'utf8'));
    const unknown = Object.keys(table).filter((key) => !keys.includes(key));
    const ordered = Object.fromEntries(
      [...keys.filter((key) => key in table), ...unknown].map((key) => [key, table[key]]),
    );
    writeFileSync(join(folder, name), `${JSON.stringify(ordered, null, 2)}\n`);
    const missing = keys.filter((key) => !(key in table));
    if (missing.length > 0) console.log(name, 'lacks', JSON.stringify(missing, null, 2));
    if (unknown.length > 0) console.log(name, 'holds what no code asks for:', unknown);
  }
}

module.exports = { findTranslationKeys };
if (require.main === module) orderTables();
