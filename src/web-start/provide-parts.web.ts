/*
 * In a browser the parts are undefined until the rest is fetched.
 */
import { provideLaterParts } from '@/frame/start/later';

import { fetchRest, useRest } from './fetch-rest';

provideLaterParts({
  useParts: () => useRest().rest?.laterParts,
  fetchParts: async () => (await fetchRest()).laterParts,
});
