import { uuidValidate, uuidValidateV4 } from './uuid';

test.each([
  ['9b1deb4d-3b7d-4bad-9bdd-2b0d7b3dcb6d', true, true],
  ['9B1DEB4D-3B7D-4BAD-9BDD-2B0D7B3DCB6D', true, true],
  ['d9428888-122b-11e1-b85c-61cd3cbb3210', true, false],
  ['00000000-0000-0000-0000-000000000000', true, false],
  ['ffffffff-ffff-ffff-ffff-ffffffffffff', true, false],
  ['9b1deb4d-3b7d-4bad-cbdd-2b0d7b3dcb6d', false, false],
  ['9b1deb4d-3b7d-4bad-9bdd-2b0d7b3dcb6d/..', false, false],
  [7, false, false],
])('%s is a UUID: %s, of version 4: %s', (value, isAny, isV4) =>
  expect([uuidValidate(value), uuidValidateV4(value)]).toEqual([isAny, isV4]),
);
