import { readDataUrl } from './data-url';
import { safeRequire } from './optional-modules';
import { shareFile } from './share-file';

/** Hands the file inside a "data:" address to another app. Resolves to whether the system took it. */
export async function shareDataUrl(url: string, name: string): Promise<boolean> {
  const data = readDataUrl(url);
  const files = safeRequire('expo-file-system/legacy');
  if (!data || !files?.cacheDirectory) return false;
  const { mime, extension, encoding, content } = data;
  try {
    const uri = `${files.cacheDirectory}shared_${Date.now()}.${extension}`;
    await files.writeAsStringAsync(uri, content, { encoding });
    return (await shareFile({ uri, name, mime })) !== null;
  } catch {
    return false;
  }
}
