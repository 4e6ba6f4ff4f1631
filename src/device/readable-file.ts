import { File, Paths } from 'expo-file-system';

import { randomUuid } from './random-uuid';

/**
 * Answers an address under which `fetch` finds a file. It doesn't decode addresses, so a file whose name has a space,
 * Korean letters or `#` gets a copy with a plain name, among those that the phone clears by itself.
 */
export async function getReadableFile(uri: string): Promise<string> {
  if (!/^file:.*%/.test(uri)) return uri;
  const [ending = ''] = /\.\w+$/.exec(uri) ?? [];
  const copy = new File(Paths.cache, `${randomUuid()}${ending}`);
  await new File(uri).copy(copy);
  return copy.uri;
}
