import { setStringAsync } from 'expo-clipboard';

/** Whether the text now lies on the clipboard. The caller tells the user. */
export async function copyText(text: string): Promise<boolean> {
  try {
    return await setStringAsync(text);
  } catch {
    return false;
  }
}
