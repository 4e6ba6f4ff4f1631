import { provideLaterParts } from '@/frame/start/later';

import { laterParts } from './later-parts';

// On the phone all code is there.
provideLaterParts({ useParts: () => laterParts, fetchParts: async () => laterParts });
