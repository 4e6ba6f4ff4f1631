const UUID =
  /^(?:[0-9a-f]{8}-[0-9a-f]{4}-[1-8][0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}|0{8}-0{4}-0{4}-0{4}-0{12}|f{8}-f{4}-f{4}-f{4}-f{12})$/i;

export const uuidValidate = (value: unknown): value is string =>
  typeof value === 'string' && UUID.test(value);

export function uuidVersion(value: string) {
  if (!uuidValidate(value)) throw new TypeError('Invalid UUID');
  return parseInt(value.slice(14, 15), 16);
}

export const uuidValidateV4 = (value: unknown) => uuidValidate(value) && uuidVersion(value) === 4;
