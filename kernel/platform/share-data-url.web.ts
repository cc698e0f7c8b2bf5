import { readDataUrl } from './data-url';
import { shareFile } from './share-file';

/** Hands out, or saves, the file inside a "data:" address. */
export async function shareDataUrl(url: string, name: string): Promise<boolean> {
  const data = readDataUrl(url);
  if (!data) return false;
  const file = { uri: url.trim(), name: `${name}.${data.extension}`, mime: data.mime };
  return (await shareFile(file)) !== null;
}
