// Puts the fonts where the browser finds them, cut into pieces by character range: a page loads only the
// weights and the syllables that it shows. The ranges are the same for every weight, so they travel once.
import { cpSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

const require = createRequire(import.meta.url);
const source = join(dirname(require.resolve('pretendard/package.json')), 'dist/web/static');
const handwriting =
  require.resolve('@expo-google-fonts/nanum-pen-script/400Regular/NanumPenScript_400Regular.ttf');
const emoji = require.resolve('twemoji-colr-font/twemoji.woff2');
const target = new URL('../public/fonts/', import.meta.url).pathname;

// The first screens have only these.
const firstWeights = ['Regular', 'SemiBold', 'Medium', 'Bold'];
const weights = [...firstWeights, 'ExtraBold', 'Black', 'Light', 'ExtraLight', 'Thin'];
/** From this piece on are the usual syllables, letters and digits: enough for the first screens. */
const FIRST_PIECE = 82;
const css = readFileSync(join(source, 'Pretendard-Regular.css'), 'utf8');
const ranges = [...css.matchAll(/subset\.(\d+)\.woff2[^}]*?unicode-range: ([^;]+);/gs)].map(
  ([, piece, range]) => [Number(piece), range.replaceAll(' ', '')],
);
if (ranges.length === 0) throw new Error('The font package no longer lists its character ranges');

/** Characters that are always pictures: digits and arrows stay as the text font has them. */
const emojiRange = Array.from({ length: 0x900 }, (_, index) => 0x2300 + index)
  .filter((code) => /\p{Emoji_Presentation}/u.test(String.fromCodePoint(code)))
  .map((code) => `U+${code.toString(16)}`)
  .concat('U+200d', 'U+fe0f', 'U+1f000-1faff')
  .join();

rmSync(target, { recursive: true, force: true });
mkdirSync(target, { recursive: true });
cpSync(join(source, 'woff2-dynamic-subset'), target, { recursive: true });
cpSync(handwriting, join(target, 'NanumPenScript.ttf'));
cpSync(emoji, join(target, 'emoji.woff2'));
// Declared by script, not in a style sheet: a browser reads all those rules again whenever a style is added.
const declareFonts = `(function () {
  var weights = ${JSON.stringify(weights)};
  var ranges = ${JSON.stringify(ranges)};
  function declare(weight, isForStart) {
    var isFirstWeight = weights.indexOf(weight) < ${firstWeights.length};
    ranges.forEach(function (range) {
      if ((isFirstWeight && range[0] >= ${FIRST_PIECE}) !== isForStart) return;
      var source = 'url(/fonts/Pretendard-' + weight + '.subset.' + range[0] + '.woff2)';
      var options = { unicodeRange: range[1], display: 'block' };
      document.fonts.add(new FontFace('Pretendard-' + weight, source, options));
    });
  }
  // Some computers have no emoji. Where there are any, they are in colour.
  function hasEmoji() {
    var context = document.createElement('canvas').getContext('2d');
    context.font = '16px sans-serif';
    context.fillText('\\u{1f600}', 0, 16);
    var pixels = context.getImageData(0, 0, 16, 20).data;
    return pixels.some(function (value, index) { return index % 4 < 3 && value > 0; });
  }
  function declareEmoji(weight) {
    var options = { unicodeRange: '${emojiRange}' };
    document.fonts.add(new FontFace('Pretendard-' + weight, 'url(/fonts/emoji.woff2)', options));
  }
  document.fonts.add(new FontFace('NanumPenScript_400Regular', 'url(/fonts/NanumPenScript.ttf)'));
  weights.forEach(function (weight) { declare(weight, true); });
  var limit = { timeout: 5000 };
  // When nothing else is to do: on a slow phone the start would wait for it.
  var whenIdle = window.requestIdleCallback || function (run) { setTimeout(run, 2000); };
  addEventListener('load', function () {
    setTimeout(function () {
      weights.forEach(function (weight) { whenIdle(function () { declare(weight, false); }, limit); });
      whenIdle(function () { if (!hasEmoji()) weights.forEach(declareEmoji); }, limit);
    }, 1000);
  });
})();
`;
writeFileSync(join(target, 'fonts.js'), declareFonts);
