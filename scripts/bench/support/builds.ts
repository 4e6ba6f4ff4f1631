import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { bundle, root, testBuild } from '../../tools.mjs';

const folder = join(root, '.bench');
const blank = join(folder, 'blank');

/** An app with nothing in it. It finds its packages in the folders above, so its versions are ours. */
function writeBlankApp() {
  mkdirSync(blank, { recursive: true });
  const files = {
    'package.json': JSON.stringify({ name: 'blank', version: '1.0.0', main: 'index.js' }),
    'app.json': JSON.stringify({ expo: { name: 'blank', slug: 'blank', platforms: ['web', 'android'] } }),
    'index.js': `import { registerRootComponent } from 'expo';
import { StyleSheet, Text, View } from 'react-native';

const styles = StyleSheet.create({ all: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

registerRootComponent(() => (
  <View style={styles.all}>
    <Text role="button">Blank</Text>
  </View>
));
`,
  };
  for (const [name, text] of Object.entries(files)) writeFileSync(join(blank, name), text);
}

async function make(platform: 'web' | 'android', name: string, cwd: string) {
  const output = join(folder, `${name}-${platform}`);
  const { code, output: text } = await bundle(platform, output, { cwd, env: testBuild });
  if (code !== 0) throw new Error(text);
  return output;
}

let made: Promise<Record<'ours' | 'blank', { web: string; android: string }>> | undefined;

/** Folders of the bundles of this app and of a blank one, made once a run. */
export function builds() {
  made ??= (async () => {
    writeBlankApp();
    const both = async (platform: 'web' | 'android') => [
      await make(platform, 'ours', root),
      await make(platform, 'blank', blank),
    ];
    const [[ourWeb = '', blankWeb = ''], [ourAndroid = '', blankAndroid = '']] = await Promise.all([
      both('web'),
      both('android'),
    ]);
    return {
      ours: { web: ourWeb, android: ourAndroid },
      blank: { web: blankWeb, android: blankAndroid },
    };
  })();
  return made;
}

/** Where the header of Hermes bytecode says that the debug data begins: a release leaves it out. */
const DEBUG_DATA_FIELD = 108;

/** Kilobytes of the code in a build. Web code travels packed. */
export function codeSize(build: string): number {
  const sizes = readdirSync(build, { recursive: true, encoding: 'utf8' })
    .filter((path) => path.startsWith('_expo') && /\.(js|css|hbc)$/.test(path))
    .map((path) => {
      const code = readFileSync(join(build, path));
      return path.endsWith('.hbc') ? code.readUInt32LE(DEBUG_DATA_FIELD) : gzipSync(code).length;
    });
  return sizes.reduce((sum, size) => sum + size, 0) / 1000;
}
