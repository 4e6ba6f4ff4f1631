/** The people that the development back-end knows from the start. */
export const DEVELOPMENT_ACCOUNTS = [
  'soldier',
  'partner',
  'family',
  'fan',
  'noncom',
  'officer',
  'other',
  'suspended',
  'banned',
  'apple',
].map((name) => `${name}@example.com`);

/** What that back-end takes for Google's word. */
export const developmentToken = (account: string) => `dev:${account}`;
