import type { FileForForm, FormFile } from './file-for-form';
import { safeRequire } from './optional-modules';

/** Null where the device doesn't find the file. */
export async function findFormFile({ uri, name, mime }: FileForForm): Promise<FormFile | null> {
  const files = safeRequire('expo-file-system');
  if (!files) return null;
  try {
    const file = new files.File(uri);
    if (!file.exists) return null;
    // The phone's `fetch` takes no bare address, and would send the name that the file has in the cache.
    const part = { name, type: mime, bytes: () => file.bytes() };
    return {
      size: file.size,
      addTo: (form, field) => form.append(field, part as unknown as Blob),
    };
  } catch {
    return null;
  }
}
