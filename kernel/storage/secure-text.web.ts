import type { KvRead } from './kv-store';

/** A browser has no safe place: what it is given lasts as long as the page. */
const secrets = new Map<string, string>();

export async function readSecret(key: string): Promise<KvRead> {
  return { failed: false, text: secrets.get(key) ?? null };
}

export async function writeSecret(key: string, text: string): Promise<boolean> {
  secrets.set(key, text);
  return true;
}

export async function deleteSecret(key: string): Promise<boolean> {
  secrets.delete(key);
  return true;
}

export async function listSecrets(): Promise<string[]> {
  return [...secrets.keys()];
}
