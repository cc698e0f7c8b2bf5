import { safeRequire } from './optional-modules';
import { makeParentFolder } from './parent-folder';
import type { TakenFile, TakeRequest } from './taken-file';

/** Fetches a file of the web onto the device. */
export async function takeFile({ url, to, headers = {} }: TakeRequest): Promise<TakenFile> {
  const files = safeRequire('expo-file-system/legacy');
  if (!files) return { ok: false, reason: 'filesystem_unavailable' };
  try {
    const place = to.startsWith('file:') ? to : `${files.cacheDirectory}${to}`;
    await makeParentFolder(files, place);
    const taken = await files.downloadAsync(url, place, { headers });
    const { uri, status, mimeType } = taken;
    const info = await files.getInfoAsync(uri);
    return {
      ok: true,
      uri,
      status,
      mime: mimeType ?? '',
      size: info.exists ? info.size : 0,
      header(name) {
        // Servers write the names of headers in capital or small letters.
        const told = Object.entries(taken.headers).find(([key]) => key.toLowerCase() === name);
        return told?.[1] ?? null;
      },
      async rename(name) {
        const next = uri.slice(0, uri.lastIndexOf('/') + 1) + name;
        return files.moveAsync({ from: uri, to: next }).then(
          () => next,
          () => uri,
        );
      },
      // It stays in the cache, which the phone clears by itself.
      release: () => undefined,
    };
  } catch (error) {
    return { ok: false, reason: (error instanceof Error && error.message) || null };
  }
}
