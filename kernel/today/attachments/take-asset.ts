/*
 * Downloads a workspace file to the device with the current session, and tells either where it
 * lies or why it could not be had. The id and the session are checked before any request is made;
 * fetchAsset then sends it and tries once more after a 401. An answer counts only with a 2xx
 * status and while the same workspace is still current. A file that was taken belongs to the
 * caller, who must release it.
 */
import { isWorkspaceAssetId } from '@/kernel/bff/workspace/asset-id';
import { WORKSPACE_ASSETS_PATH } from '@/kernel/bff/workspace/upload-asset';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { getBffBaseUrl } from '@/kernel/net/bff';
import { acceptLanguage } from '@/kernel/net/http-headers';
import { createRequestId, createTraceparent } from '@/kernel/net/request-ids';
import { takeFile } from '@/kernel/platform/take-file';
import type { TakenFile } from '@/kernel/platform/taken-file';
import { renewSession } from '@/kernel/session/session-renewal';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionToken } from '@/kernel/session/session-store';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { type AssetHint, readAssetMime, readAssetName, safeFileName } from './asset-names';

/** A file of the workspace that has been fetched. */
export interface LocalAsset {
  uri: string;
  /** Empty when nobody knows it; so is the name. */
  mime: string;
  name: string;
  /** In bytes, 0 when unknown. */
  size: number;
  /** For whoever has done with it. */
  release(): void;
}

/** "gone": the account has no such file. "denied": it may not have it. */
export type TakeFailure = 'gone' | 'signed-out' | 'denied' | 'missed';

/**
 * `local` is null for every failure, so testing it is enough to tell the two cases apart.
 */
export type AssetTake =
  { landing: 'took'; local: LocalAsset } | { landing: TakeFailure; local: null };

const FOLDER = 'orvanta-attachments';

export async function takeWorkspaceAsset(
  assetId: string,
  hint: AssetHint = {},
): Promise<AssetTake> {
  const id = assetId.trim();
  // Comes before the session check, so a malformed id is "missed" even for someone who is signed
  // out.
  if (!isWorkspaceAssetId(id)) return lost('missed');
  if (!(await isSignedInSettled())) return lost('signed-out');
  // Noted before the download starts. Read afterwards, it would name the new account and the
  // comparison below could not notice a switch.
  const bucket = workspaceCacheBucket();
  const hinted = safeFileName(hint.name ?? '');
  // The hint "a.x" for ast_pic1 gives orvanta-attachments/ast_pic1/a.x; without a usable hint the
  // id serves as file name too. The folder per id keeps files of the same name apart.
  const place = `${FOLDER}/${safeFileName(id)}/${hinted ?? safeFileName(id)}`;
  const taken = await fetchAsset(id, place);
  if (!taken.ok) return lost('missed');
  const { status, header, release } = taken;
  // One user's file is not for the next who has signed in meanwhile.
  if (status < 200 || status > 299 || !stillCurrentWorkspace(bucket)) {
    release();
    // A 200 that is dropped because the account changed has no entry in landingOf and so becomes
    // "missed".
    return lost(landingOf(status));
  }
  const name = readAssetName(header('content-disposition'), hint);
  // A rename is needed only when the file was stored under its id. With a usable hint it already
  // has its final name.
  const told = hinted ? null : safeFileName(name);
  const mime = readAssetMime(header('content-type'), { mime: taken.mime || hint.mime });
  const uri = told ? await taken.rename(told) : taken.uri;
  return { landing: 'took', local: { uri, mime, name, size: taken.size, release } };
}

async function fetchAsset(id: string, to: string): Promise<TakenFile> {
  const url = `${getBffBaseUrl()}${WORKSPACE_ASSETS_PATH}/${encodeURIComponent(id)}`;
  const bucket = workspaceCacheBucket();
  const token = sessionToken();
  const first = await takeFile({ url, to, headers: headersFor(token) });
  if (!first.ok || first.status !== 401) return first;
  // Without a new token, or after a change of account, the first 401 goes back unreleased; the
  // caller releases it and turns it into a landing.
  if (!(await renewSession(token)) || !stillCurrentWorkspace(bucket)) return first;
  first.release();
  // The token is read again because the renewal has replaced it. There is no loop: a second 401 is
  // returned as it is.
  return takeFile({ url, to, headers: headersFor(sessionToken()) });
}

/**
 * Called anew for each attempt, so a retry gets its own request id and trace. Without a token the
 * spread adds nothing and no Authorization header is sent.
 */
function headersFor(token: string | null): Record<string, string> {
  return {
    Accept: '*/*',
    'Accept-Language': acceptLanguage(activeLocale()),
    'X-Request-Id': createRequestId(),
    traceparent: createTraceparent(),
    ...(token && { Authorization: `Bearer ${token}` }),
  };
}

function landingOf(status: number): TakeFailure {
  const landings: Record<number, TakeFailure> = { 401: 'signed-out', 403: 'denied', 404: 'gone' };
  return landings[status] ?? 'missed';
}

function lost(landing: TakeFailure): AssetTake {
  return { landing, local: null };
}
