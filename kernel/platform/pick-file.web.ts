/*
 * Picks files in a browser through a hidden file input, made anew for each request. The chosen
 * files become records with an object URL, from which `readPick` makes the result. A closed dialog
 * gives an empty list, which ends as 'cancelled', while an error ends as 'unavailable'.
 */
import { type FilePick, type PickRequest, readPick } from './picked-file';

/** Some browsers don't tell that the dialog was closed; by then a choice would have arrived. */
const CLOSED_AFTER_MS = 1_200;

export async function pickFile(request: PickRequest): Promise<FilePick> {
  // Without a touch just before, a browser opens no dialog and tells nobody.
  if (navigator.userActivation?.isActive === false) return { ok: false, reason: 'unavailable' };
  try {
    const files = await askForFiles(request);
    const assets = files.map((file) => describe(file, request.base64 === true));
    return readPick(await Promise.all(assets), request.from);
  } catch {
    return { ok: false, reason: 'unavailable' };
  }
}

function askForFiles({ accept = '*/*', from, multiple = false }: PickRequest): Promise<File[]> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = accept;
  input.multiple = multiple;
  if (from === 'camera') input.capture = 'environment';
  input.style.cssText = 'position:fixed;top:0;left:0;width:1px;height:1px;opacity:0';
  document.body.append(input);

  return new Promise((resolve) => {
    // May run a second time, when the timer ends after a `cancel`; removing and resolving again
    // then changes nothing.
    const settle = () => {
      window.removeEventListener('focus', onFocus);
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    const onFocus = () => {
      // The window can regain focus before `change` arrives, so the check waits. If files are
      // there by then, settling is left to `change`.
      setTimeout(() => {
        if (!input.files?.length) settle();
      }, CLOSED_AFTER_MS);
    };
    input.addEventListener('change', settle, { once: true });
    input.addEventListener('cancel', settle, { once: true });
    window.addEventListener('focus', onFocus, { once: true });
    input.click();
  });
}

async function describe(file: File, withContent: boolean) {
  return {
    uri: URL.createObjectURL(file),
    name: file.name,
    mimeType: file.type,
    size: file.size,
    base64: withContent ? await readBase64(file) : undefined,
  };
}

function readBase64(file: File): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    // Cuts through the first comma: "data:text/plain;base64,SGk=" leaves "SGk=".
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}
