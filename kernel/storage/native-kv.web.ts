import { createOnce } from '@/kernel/signals/single-flight';

// The browser has no secure store: it is for development, and the session lies with the rest.

/**
 * Whether the browser keeps anything for this page: with all cookies blocked it does not. What it says first holds, or
 * what was begun without the stored values would be written over them once they can be reached.
 */
const keepsAnything = createOnce(() => {
  try {
    return Boolean(localStorage);
  } catch {
    return false;
  }
});

export async function readNative(key: string): Promise<string | null> {
  return keepsAnything() ? localStorage.getItem(key) : null;
}

export async function writeNative(key: string, value: string): Promise<void> {
  if (!keepsAnything()) throw new Error('The browser keeps nothing for this page');
  localStorage.setItem(key, value);
}

export async function removeNative(key: string): Promise<void> {
  if (!keepsAnything()) throw new Error('The browser keeps nothing for this page');
  localStorage.removeItem(key);
}

export async function listNative(): Promise<string[]> {
  return Object.keys(localStorage);
}
