const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/**
 * @typedef {object} License
 * @property {string} libraryName
 * @property {string} version
 * @property {string} [_license]
 * @property {string} [_description]
 * @property {string} [homepage]
 * @property {{ name: string, email?: string, url?: string }} [author]
 * @property {{ type: string, url: string, directory?: string }} [repository]
 * @property {string} [_licenseContent]
 */

/** @param {string | { name: string, email?: string, url?: string } | undefined} author */
function readAuthor(author) {
  if (typeof author !== 'string') return author;
  const [, name = '', email, url] = /^([^<(]*)(?:<([^>]*)>)?\s*(?:\(([^)]*)\))?/.exec(author) ?? [];
  return name.trim() ? { name: name.trim(), email, url } : undefined;
}

/** @param {string | { type: string, url: string, directory?: string } | undefined} repository */
function readRepository(repository) {
  if (typeof repository !== 'string') return repository;
  const isShort = /^(github:)?[\w.-]+\/[\w.-]+$/.test(repository);
  const url = isShort ? `https://github.com/${repository.replace('github:', '')}` : repository;
  return { type: 'git', url };
}

/** @type {Record<string, string>} What these say in their manuals only. */
const descriptions = {
  'es-hangul': '한글을 쉽게 다룰 수 있도록 돕는 JavaScript 라이브러리입니다.',
  'korean-regexp': '한글 자동완성을 위한 정규식',
  pretendard: '크로스 플랫폼과 다국어 타이포그래피에서도 자연스러운 현대적인 글꼴입니다.',
};

/** A package may have one for its code and another one for its fonts. @param {string} folder */
const readTexts = (folder) =>
  readdirSync(folder)
    .filter((name) => /^(licen[cs]e|copying|notice)(?!.*\.[cm]?[jt]s$)/i.test(name))
    .sort()
    .map((name) => readFileSync(join(folder, name), 'utf8').replaceAll('\r\n', '\n').trimEnd())
    .join('\n\n');

/**
 * What the packages that the app asks for say of themselves, by name. A field that a package lacks is left out.
 * @param {string} root
 * @returns {License[]}
 */
exports.readLicenses = (root) => {
  const read = (folder) => JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  return Object.keys(read(root).dependencies)
    .sort()
    .map((libraryName) => {
      const folder = join(root, 'node_modules', libraryName);
      const { version, license, description, homepage, author, repository } = read(folder);
      const entry = {
        libraryName,
        version,
        _license: license?.replace(/^[^(].* AND .*$/, '($&)'),
        _description: description || descriptions[libraryName],
        homepage,
        author: readAuthor(author),
        repository: readRepository(repository),
        _licenseContent: readTexts(folder),
      };
      // What is undefined isn't written.
      return JSON.parse(JSON.stringify(entry, (_, value) => (value === '' ? undefined : value)));
    });
};
