import { shareFile } from '@/kernel/platform/share-file';
import type { AssetHint } from './asset-names';
import { type LocalAsset, type TakeFailure, takeWorkspaceAsset } from './take-asset';

/** A picture to show at once. */
export type AttachShot = Pick<LocalAsset, 'uri' | 'mime' | 'name' | 'release'>;

export type AttachmentOpen =
  | { landing: 'previewed'; shot: AttachShot }
  /** `instead` marks a picture that went to another app, since it is too large to be shown here. */
  | { landing: 'handed'; where: 'share' | 'download'; name: string; instead: boolean }
  /** Fetched, but no other app could be asked. */
  | { landing: 'kept'; name: string }
  /** The user didn't want it after all. */
  | { landing: 'dismissed' }
  | { landing: TakeFailure };

const LARGEST_SHOWN = 4 * 1024 * 1024;

/** Fetches a file of a note. A picture comes back to be shown, anything else goes to another app. */
export async function openTodayAttachment(
  assetId: string,
  hint?: AssetHint,
): Promise<AttachmentOpen> {
  const { landing, local } = await takeWorkspaceAsset(assetId, hint);
  if (!local) return { landing };
  const { uri, mime, name, size, release } = local;
  const isPicture = mime.startsWith('image/');
  if (isPicture && size > 0 && size <= LARGEST_SHOWN) {
    return { landing: 'previewed', shot: { uri, mime, name, release } };
  }
  const handover = await shareFile({ uri, name, mime });
  release();
  if (handover === null) return { landing: 'kept', name };
  if (handover === 'dismissed') return { landing: 'dismissed' };
  const where = handover === 'shared' ? 'share' : 'download';
  return { landing: 'handed', where, name, instead: isPicture };
}
