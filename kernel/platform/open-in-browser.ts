import { openBrowserAsync } from 'expo-web-browser';
import { openOutside } from './open-outside';

/** Shows a web page in a browser above the app. Resolves to whether something took it. */
export async function openInBrowser(url: string): Promise<boolean> {
  try {
    await openBrowserAsync(url);
    return true;
  } catch {
    return openOutside(url);
  }
}
