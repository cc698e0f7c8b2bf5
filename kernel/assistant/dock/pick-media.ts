import { pickFile } from '@/kernel/platform/pick-file';
import type { FilePick } from '@/kernel/platform/picked-file';
import { mimeForFileName } from './media-names';

export type DockMediaKind = 'photo' | 'clip' | 'camera';

export type DockMediaPick =
  | { ok: true; mime: string; name: string; uri: string }
  /** "cancel": the user went back. "unavailable": they don't allow it, or it failed. */
  | { ok: false; reason: 'cancel' | 'unavailable' };

/** Lets the user choose one thing to send along. */
export async function pickDockMedia(kind: DockMediaKind): Promise<DockMediaPick> {
  if (kind === 'camera') return readPick(await pickFile({ from: 'camera', accept: 'image/*' }));
  if (kind === 'clip') {
    const pick = await pickFile({ from: 'documents' });
    // Without a picker for files there is still the one for photos.
    if (pick.ok || pick.reason !== 'unavailable') return readPick(pick);
  }
  return readPick(await pickFile({ from: 'library', accept: 'image/*,video/*' }));
}

function readPick(pick: FilePick): DockMediaPick {
  if (!pick.ok) {
    return { ok: false, reason: pick.reason === 'cancelled' ? 'cancel' : 'unavailable' };
  }
  const [file] = pick.files;
  if (!file) return { ok: false, reason: 'cancel' };
  const { name, uri, mime } = file;
  return { ok: true, name, uri, mime: mime || mimeForFileName(name) };
}
