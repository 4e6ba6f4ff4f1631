export { Catalogue } from '../design/catalogue/catalogue';

/**
 * Every route file that the first screens leave out, layouts excepted.
 */
export const screens = require.context(
  '../routes',
  true,
  /^\.\/(?!\(unauthenticated\)\/|\(authenticated\)\/\(tabs\)\/index)(?!.*_layout).*\.tsx$/,
);
