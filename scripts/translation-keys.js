// Puts the texts of every language in one order, so that the tables can be compared line by line.
/* global __dirname */
const { readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const folder = join(__dirname, '../src/translations');

for (const name of readdirSync(folder).filter((file) => file.endsWith('.json'))) {
  const path = join(folder, name);
  const table = JSON.parse(readFileSync(path, 'utf8'));
  writeFileSync(path, `${JSON.stringify(table, Object.keys(table).toSorted(), 2)}\n`);
}
