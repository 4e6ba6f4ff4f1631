// Puts the fonts where the browser finds them, cut into pieces by character range: a page loads only the
// weights and the syllables that it shows. The ranges are the same for every weight, so they travel once.
import { cpSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

const require = createRequire(import.meta.url);
const source = join(dirname(require.resolve('pretendard/package.json')), 'dist/web/static');
const handwriting =
  require.resolve('@expo-google-fonts/nanum-pen-script/400Regular/NanumPenScript_400Regular.ttf');
const target = new URL('../public/fonts/', import.meta.url).pathname;

const weights = [
  'Thin',
  'ExtraLight',
  'Light',
  'Regular',
  'Medium',
  'SemiBold',
  'Bold',
  'ExtraBold',
  'Black',
];
const css = readFileSync(join(source, 'Pretendard-Regular.css'), 'utf8');
const ranges = [...css.matchAll(/subset\.(\d+)\.woff2[^}]*?unicode-range: ([^;]+);/gs)].map(
  ([, piece, range]) => [Number(piece), range.replaceAll(' ', '')],
);
if (ranges.length === 0) throw new Error('The font package no longer lists its character ranges');

rmSync(target, { recursive: true, force: true });
mkdirSync(target, { recursive: true });
cpSync(join(source, 'woff2-dynamic-subset'), target, { recursive: true });
cpSync(handwriting, join(target, 'NanumPenScript.ttf'));
writeFileSync(
  join(target, 'fonts.js'),
  `(function(){var w=${JSON.stringify(weights)},r=${JSON.stringify(ranges)},c="@font-face{font-family:'NanumPenScript_400Regular';src:url(/fonts/NanumPenScript.ttf)}";` +
    `w.forEach(function(n){r.forEach(function(p){c+="@font-face{font-family:'Pretendard-"+n+"';font-display:block;src:url(/fonts/Pretendard-"+n+".subset."+p[0]+".woff2) format('woff2');unicode-range:"+p[1]+"}"})});` +
    `var s=document.createElement('style');s.textContent=c;document.head.appendChild(s)})();\n`,
);
