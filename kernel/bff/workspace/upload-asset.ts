import { askAsUser } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { idOf, numberOf, recordOf, textOf } from '@/kernel/net/fields';
import type { Failure } from '@/kernel/net/result';
import type { FileForForm } from '@/kernel/platform/file-for-form';
import { findFormFile } from '@/kernel/platform/form-file';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { isWorkspaceAssetId } from './asset-id';

export const WORKSPACE_ASSETS_PATH = '/v1/workspace/assets';
const WORKSPACE_ASSET_MAX_BYTES = 8 * 1024 * 1024;
const TIMEOUT_MS = 90_000;
const LONGEST_NAME = 256;
const LONGEST_MIME = 128;

/** A file that was uploaded to the user's workspace. */
export interface WorkspaceAsset {
  assetId: string;
  /** Empty when the server doesn't say; so is the type. */
  name: string;
  mime: string;
  /** In bytes, 0 when unknown. */
  size: number;
}

export type AssetUpload =
  | { landing: 'kept'; asset: WorkspaceAsset }
  | {
      /** "rejected": a type that the workspace refuses. "denied": not for this account. */
      landing: 'too-large' | 'rejected' | 'signed-out' | 'denied' | 'missed';
      asset: null;
    };

export async function uploadWorkspaceAsset(file: FileForForm): Promise<AssetUpload> {
  const uri = file.uri.trim();
  const name = file.name.trim();
  if (!uri || !name) return lost('missed');
  if (!(await isSignedInSettled())) return lost('signed-out');
  const mime = file.mime.trim() || 'application/octet-stream';
  const found = await findFormFile({ uri, name, mime });
  if (!found) return lost('missed');
  // The whole file has to be in memory to be sent: a long video would end the app, and be refused in the end.
  if (found.size > WORKSPACE_ASSET_MAX_BYTES) return lost('too-large');
  const body = new FormData();
  found.addTo(body, 'file');
  const answer = await askAsUser(
    { path: WORKSPACE_ASSETS_PATH, body, timeoutMs: TIMEOUT_MS },
    readAsset,
  );
  return answer.ok ? { landing: 'kept', asset: answer.value } : lost(landingOf(answer.failure));
}

function readAsset(answer: unknown): WorkspaceAsset | null {
  const payload = parseMobileEnvelope(answer);
  const asset = recordOf(payload, 'asset') ?? payload;
  const assetId = idOf(asset, ['assetId', 'asset_id']);
  if (!assetId || !isWorkspaceAssetId(assetId)) return null;
  return {
    assetId,
    name: textOf(asset, 'name', { max: LONGEST_NAME, cut: true }) ?? '',
    mime: textOf(asset, ['mime', 'mime_type'], { max: LONGEST_MIME, cut: true }) ?? '',
    size: Math.floor(numberOf(asset, 'size', { min: 0 }) ?? 0),
  };
}

function landingOf({ reason, status }: Failure) {
  if (status === 413) return 'too-large';
  if (status === 415) return 'rejected';
  if (status === 403) return 'denied';
  return reason === 'signed-out' ? 'signed-out' : 'missed';
}

function lost(landing: Exclude<AssetUpload['landing'], 'kept'>): AssetUpload {
  return { landing, asset: null };
}
