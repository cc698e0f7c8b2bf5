/*
 * Turns the outcome of adding or opening a file into the words and the colour of a toast. Uploads
 * and opened files each have their own set of outcomes, and one function for each maps them to a
 * receipt. Names are trimmed first, and a blank one is replaced by a general word or by a line
 * without a name.
 */
import type { AssetUpload } from '@/kernel/bff/workspace/upload-asset';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { interpolate } from '@/kernel/i18n/translate';
import type { ToastType } from '@/kernel/ui/toast/toast-queue';
import type { AttachmentOpen } from './open-attachment';

/** `useTexts(CREATION_TEXTS).attach` */
type AttachTexts = TextsOf<typeof CREATION_TEXTS>['attach'];

/** What a toast says. */
interface AttachReceipt {
  line: string;
  type: ToastType;
}

/** How many files a note takes that is written by hand. */
export const TODAY_MAX_ATTACH = 3;

export function todayAttachFullLine({ full }: AttachTexts): string {
  return interpolate(full, { max: TODAY_MAX_ATTACH });
}

/** What became of an upload. The picked file has a name also when the server gives none. */
export function todayAttachReceipt(
  texts: AttachTexts,
  { landing, asset }: AssetUpload,
  pickedName: string,
): AttachReceipt {
  // The server's name goes first. With both names blank, the plain line is used, so no gap is left
  // in the sentence.
  const name = asset?.name.trim() || pickedName.trim();
  // The Record type asks for a receipt for each landing, so a new one can't be forgotten. All of
  // them are built, and one is returned.
  const receipts: Record<AssetUpload['landing'], AttachReceipt> = {
    kept: { line: name ? interpolate(texts.kept, { name }) : texts.keptPlain, type: 'success' },
    'too-large': { line: texts.tooLarge, type: 'warning' },
    rejected: { line: texts.rejected, type: 'warning' },
    'signed-out': { line: texts.signedOut, type: 'info' },
    denied: { line: texts.denied, type: 'warning' },
    missed: { line: texts.missed, type: 'error' },
  };
  return receipts[landing];
}

/** What a file is called. */
export function todayAttachPiece({ piece }: AttachTexts, name: string | undefined): string {
  // A name of spaces only counts as missing too.
  return name?.trim() || piece;
}

export function todayAttachOpenLabel(texts: AttachTexts, name: string | undefined): string {
  return interpolate(texts.openHint, { name: todayAttachPiece(texts, name) });
}

/** What became of a file that was to be opened; null where that can be seen. */
export function todayAttachTakeReceipt(
  texts: AttachTexts,
  opened: AttachmentOpen,
): AttachReceipt | null {
  const named = (line: string, name: string) =>
    interpolate(line, { name: todayAttachPiece(texts, name) });
  // There is no default on purpose of the type check: under strict null checks, a landing without
  // a case here doesn't compile.
  switch (opened.landing) {
    case 'previewed':
    // The user sees a preview and has closed the rest themselves, so no toast is needed.
    case 'dismissed':
      return null;
    case 'handed': {
      const isShared = opened.where === 'share';
      // Here the lines take no file name, and the tone is a notice instead of a success.
      if (opened.instead) {
        return { line: isShared ? texts.handedShareBig : texts.handedDownloadBig, type: 'info' };
      }
      const line = isShared ? texts.handedShare : texts.handedDownload;
      return { line: named(line, opened.name), type: 'success' };
    }
    case 'kept':
      return { line: named(texts.keptOnDevice, opened.name), type: 'success' };
    case 'gone':
      return { line: texts.gone, type: 'warning' };
    case 'signed-out':
      return { line: texts.takeSignedOut, type: 'info' };
    case 'denied':
      return { line: texts.takeDenied, type: 'warning' };
    case 'missed':
      return { line: texts.takeMissed, type: 'error' };
  }
}
