import { openURL } from 'expo-linking';

/** Hands an address to the system. Resolves to whether something took it. */
export async function openOutside(url: string): Promise<boolean> {
  try {
    await openURL(url);
    return true;
  } catch {
    return false;
  }
}
