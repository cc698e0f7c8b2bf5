// The browser has no secure store: it is for development, and the session lies with the rest.

export async function readNative(key: string): Promise<string | null> {
  return localStorage.getItem(key);
}

export async function writeNative(key: string, value: string): Promise<void> {
  localStorage.setItem(key, value);
}

export async function removeNative(key: string): Promise<void> {
  localStorage.removeItem(key);
}

export async function listNative(): Promise<string[]> {
  return Object.keys(localStorage);
}
