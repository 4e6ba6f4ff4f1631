import { parseRouteId } from './route-id';

test.each([
  ['7', 7],
  ['2147483647', 2147483647],
  ['2147483648', undefined],
  ['0', undefined],
  ['-7', undefined],
  ['7.5', undefined],
  ['1e3', undefined],
  ['7/../8', undefined],
  ['', undefined],
  [['7'], undefined],
  [undefined, undefined],
])('the id in %j is %s', (value, id) => expect(parseRouteId(value)).toBe(id));
