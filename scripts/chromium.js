/**
 * Looks for executable programs in the folders of PATH, in their order. findChromium prefers
 * CHROMIUM_PATH, then tries four names, and gives undefined if none is found.
 */
const { accessSync, constants } = require('node:fs');
const { delimiter, join } = require('node:path');

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

exports.findOnPath = (name) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, name))
    .find(isProgram);

exports.findChromium = () =>
  process.env.CHROMIUM_PATH ||
  ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']
    .map(exports.findOnPath)
    .find(Boolean);
