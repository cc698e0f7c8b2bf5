import { safeRequire } from './optional-modules';
import { makeParentFolder } from './parent-folder';
import { randomHex } from './random-hex';

const FOLDER = 'pictures/';

/** Copies a picture that was picked to where the phone doesn't clear up by itself. Null when it can't. */
export async function keepPicture(uri: string): Promise<string | null> {
  const files = safeRequire('expo-file-system/legacy');
  if (!files?.documentDirectory) return null;
  const ending = /\.\w{1,5}$/.exec(uri)?.[0] ?? '.jpg';
  const place = `${files.documentDirectory}${FOLDER}${randomHex(8)}${ending}`;
  try {
    await makeParentFolder(files, place);
    await files.copyAsync({ from: uri, to: place });
    return place;
  } catch {
    return null;
  }
}

/** Deletes what `keepPicture` has made, and nothing else. */
export async function dropPicture(uri: string): Promise<void> {
  const files = safeRequire('expo-file-system/legacy');
  if (!files?.documentDirectory || !uri.startsWith(files.documentDirectory + FOLDER)) return;
  await files.deleteAsync(uri, { idempotent: true }).catch(() => undefined);
}
