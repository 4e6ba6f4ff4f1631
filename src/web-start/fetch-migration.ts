/** The upload of what the previous generation of the app left: few people ever need it. */
export const fetchMigration = async () =>
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  require('@/migration/upload-former-records') as typeof import('@/migration/upload-former-records');
