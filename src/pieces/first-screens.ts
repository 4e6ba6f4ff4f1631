/** What a start shows: signing in, or the first tab. */
export const screens = require.context(
  '../routes',
  true,
  /^\.\/(\(unauthenticated\)\/|\(authenticated\)\/\(tabs\)\/index)(?!.*_layout).*\.tsx$/,
);
