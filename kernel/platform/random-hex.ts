import { getRandomValues } from 'expo-crypto';

/** Two digits a byte, that nobody can guess. The package's `getRandomBytes` may be guessable in development builds. */
export function randomHex(bytes: number): string {
  const values = getRandomValues(new Uint8Array(bytes));
  return Array.from(values, (value) => value.toString(16).padStart(2, '0')).join('');
}
