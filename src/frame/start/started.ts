import { initializeGraphQLClient } from '../data/main-client';

import { startUp } from './start-up';

/** The client that every screen uses. */
export const clientMade = initializeGraphQLClient();

export const started = startUp(clientMade);
