/*
 * Collects the files for the next note: picks one, uploads it, and keeps its id in a draft cell
 * that lives outside the component. When a note is sent, take empties the cell and hands out the
 * ids; if the note is not kept, putBack restores them. The workspace is compared after each wait,
 * so that a file never crosses from one account to the next.
 */
import { useRef, useState } from 'react';
import { dockMediaMissed } from '@/kernel/assistant/dock/media-names';
import { type DockMediaKind, pickDockMedia } from '@/kernel/assistant/dock/pick-media';
import { uploadWorkspaceAsset } from '@/kernel/bff/workspace/upload-asset';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import { createDraftCell } from '@/kernel/session/draft-cell';
import { useValue } from '@/kernel/signals/use-value';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { rememberAssets } from './asset-book';
import { TODAY_MAX_ATTACH, todayAttachFullLine, todayAttachReceipt } from './attachment-texts';

/** The files that go with the next note, by their ids. */
const picked = createDraftCell<readonly string[]>([]);

/** Each file is uploaded as soon as it is picked. */
export function useTodayAttachments() {
  const refs = useValue(picked);
  const [busy, setBusy] = useState(false);
  // A ref changes at once, so it stops a second call made before the next render. The busy state
  // is there for display only.
  const isPicking = useRef(false);
  // The workspace in which take last ran; putBack refuses the files when another one is current.
  const takenIn = useRef('');

  async function pick(kind: DockMediaKind): Promise<void> {
    if (isPicking.current) return;
    if (picked.get().length >= TODAY_MAX_ATTACH) {
      showToast(todayAttachFullLine(textsNow(CREATION_TEXTS).attach), { type: 'info' });
      return;
    }
    isPicking.current = true;
    setBusy(true);
    // A failure counts as no file, so the lines below still run and picking is unlocked again.
    const ref = await pickAndUpload(kind).catch(() => null);
    // Reads the cell again, as it may have changed during the upload. The set drops an id that is
    // already there: a, b plus a stays a, b.
    if (ref) picked.set([...new Set([...picked.get(), ref])].slice(0, TODAY_MAX_ATTACH));
    isPicking.current = false;
    setBusy(false);
  }

  return {
    refs,
    count: refs.length,
    busy,
    full: refs.length >= TODAY_MAX_ATTACH,
    pick,
    /** Gives the files to a note that is being written. */
    take(): readonly string[] {
      // Must be read before the reset, which empties the cell.
      const taken = picked.get();
      takenIn.current = workspaceCacheBucket();
      picked.reset();
      return taken;
    },
    /** The note was not kept. Files that were picked since then stay. */
    putBack(taken: readonly string[]): void {
      if (picked.get().length === 0 && stillCurrentWorkspace(takenIn.current)) picked.set(taken);
    },
  };
}

/** The id of the file in the workspace, null when there is none. The user has been told why. */
async function pickAndUpload(kind: DockMediaKind): Promise<string | null> {
  const bucket = workspaceCacheBucket();
  const file = await pickDockMedia(kind);
  if (!file.ok) {
    // Other reasons, such as a cancelled pick, end without a toast.
    if (file.reason === 'unavailable') tellUnavailable(kind);
    return null;
  }
  // Stops a file picked under the old account from being uploaded to the new one. The same check
  // after the upload keeps its receipt and its id from the next user.
  if (!stillCurrentWorkspace(bucket)) return null;
  const upload = await uploadWorkspaceAsset(file);
  if (!stillCurrentWorkspace(bucket)) return null;
  const { line, type } = todayAttachReceipt(textsNow(CREATION_TEXTS).attach, upload, file.name);
  // Shown before the result is checked for an asset, so a failed upload is reported as well.
  showToast(line, { type });
  if (!upload.asset) return null;
  const { assetId: id, name, mime, size } = upload.asset;
  // An empty name or type from the server is filled in from the picked file. The write is not
  // awaited, so the pick does not wait for the book.
  void rememberAssets([{ id, name: name || file.name, mime: mime || file.mime, size }]);
  return id;
}

function tellUnavailable(kind: DockMediaKind): void {
  const { fileLabel } = textsNow(CREATION_TEXTS).attach;
  const label = kind === 'clip' ? fileLabel : textsNow(TODAY_TEXTS).today.notesPhoto;
  showToast(dockMediaMissed(activeLocale(), label), { type: 'error' });
}
