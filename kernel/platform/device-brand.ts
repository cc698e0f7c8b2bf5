import { brand, manufacturer } from 'expo-device';

/** Who sells the device and who makes it, in lower case; a name that is not known is left out. */
export function deviceMakers(): string[] {
  return [brand, manufacturer].flatMap((name) => name?.trim().toLowerCase() || []);
}
