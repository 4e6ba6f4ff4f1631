import { getRandomBytes } from 'expo-crypto';

/** A version-4 UUID. Made of bytes, since browsers offer ready ones only to pages from secure addresses. */
export function randomUuid() {
  const bytes = [...getRandomBytes(16)].map((byte, index) => {
    if (index === 6) return (byte & 0x0f) | 0x40;
    if (index === 8) return (byte & 0x3f) | 0x80;
    return byte;
  });
  return bytes
    .map((byte) => byte.toString(16).padStart(2, '0'))
    .join('')
    .replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
