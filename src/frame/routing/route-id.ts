/** The id in an address, or nothing when it is none: addresses come from links too. */
export const parseRouteId = (value: string | string[] | undefined) =>
  typeof value === 'string' && /^\d{1,15}$/.test(value) ? Number(value) : undefined;
