/*
 * In a browser the migration comes with the rest of the code.
 */
import type * as phone from './fetch-migration';
import { fetchRest } from './fetch-rest';

export const fetchMigration: typeof phone.fetchMigration = fetchRest;
