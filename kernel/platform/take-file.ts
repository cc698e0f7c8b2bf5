import { safeRequire } from './optional-modules';
import { makeParentFolder } from './parent-folder';
import type { TakenFile, TakeRequest } from './taken-file';

/** Fetches a file of the web onto the device. */
export async function takeFile({ url, to, headers = {} }: TakeRequest): Promise<TakenFile> {
  const files = safeRequire('expo-file-system/legacy');
  if (!files) return { ok: false, reason: 'filesystem_unavailable' };
  try {
    await makeParentFolder(files, to);
    const { uri, status, mimeType } = await files.downloadAsync(url, to, { headers });
    return { ok: true, uri, status, mime: mimeType ?? '' };
  } catch (error) {
    return { ok: false, reason: (error instanceof Error && error.message) || null };
  }
}
