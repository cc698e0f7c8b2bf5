import { ask, askAsUser } from '@/kernel/net/ask';
import { askForSure, isLost } from '@/kernel/net/ask-for-sure';
import { type Result, valueOr } from '@/kernel/net/result';
import type { JsonRecord } from '@/kernel/net/values';
import { sessionUserId } from '@/kernel/session/session-store';
import {
  type CreationDraft,
  type CreationDraftReceipt,
  type DraftInput,
  isRemovalOf,
  parseDraftAnswer,
  parseDraftList,
  parseReceipt,
  readDraftId,
  toDraftBody,
} from './draft-record';

export const CREATION_DRAFTS_PATH = '/v1/creation/drafts';

const READ_TIMEOUT_MS = 6000;

/** Those of the signed-in user, in the server's order. */
export function readCreationDrafts(): Promise<Result<CreationDraft[]>> {
  return askAsUser({ path: CREATION_DRAFTS_PATH, timeoutMs: READ_TIMEOUT_MS }, parseDraftList);
}

export async function fetchCreationDraft(id: string): Promise<CreationDraft | null> {
  const draftId = readDraftId(id);
  if (!draftId) return null;
  const call = { path: draftPath(draftId), timeoutMs: READ_TIMEOUT_MS };
  const draft = await askAsUser(call, parseDraftAnswer).then(valueOr(null));
  return draft?.draftId === draftId ? draft : null;
}

/** What was sent and has had no clear answer, by account, text and category: the server may hold it. */
const unanswered = new Set<string>();

/**
 * Null when it was not kept, or nobody knows. An answer may get lost after the draft was kept: then one that says the
 * same is looked for, at once and before the text is sent again.
 */
export async function saveCreationDraft(input: DraftInput): Promise<CreationDraftReceipt | null> {
  const body = toDraftBody(input);
  if (!body) return null;
  const userId = sessionUserId();
  const key = JSON.stringify([userId, body.body, body.category]);

  if (unanswered.has(key)) {
    const held = await findSent(key, body);
    if (held !== 'none') return held;
    if (sessionUserId() !== userId) return null;
  }
  unanswered.add(key);
  const saved = await ask({ path: CREATION_DRAFTS_PATH, body }, (answer) => parseReceipt(answer));
  if (!isLost(saved)) {
    unanswered.delete(key);
    return saved.ok ? saved.value : null;
  }
  const held = sessionUserId() === userId ? await findSent(key, body) : null;
  return held === 'none' ? null : held;
}

/** Null while the drafts can't be read. */
async function findSent(
  key: string,
  { body, category }: JsonRecord,
): Promise<CreationDraft | 'none' | null> {
  const drafts = await readCreationDrafts();
  if (isLost(drafts)) return null;
  const isAlike = (draft: CreationDraft) =>
    draft.body === body && (draft.category ?? category) === category;
  const sent = drafts.ok && drafts.value.find(isAlike);
  if (!sent) return 'none';
  unanswered.delete(key);
  return sent;
}

export async function updateCreationDraft(
  id: string,
  input: DraftInput,
): Promise<CreationDraftReceipt | null> {
  const draftId = readDraftId(id);
  const body = toDraftBody(input);
  if (!draftId || !body) return null;
  const call = { path: draftPath(draftId), method: 'patch', body } as const;
  return ask(call, (answer) => parseReceipt(answer, draftId)).then(valueOr(null));
}

/** Whether the server has deleted it. */
export async function deleteCreationDraft(id: string): Promise<boolean> {
  const draftId = readDraftId(id);
  if (!draftId) return false;
  const call = { path: draftPath(draftId), method: 'delete' } as const;
  const read = (answer: unknown) => isRemovalOf(answer, draftId) || null;
  return askForSure(call, read, true).then(valueOr(false));
}

function draftPath(draftId: string): string {
  return `${CREATION_DRAFTS_PATH}/${encodeURIComponent(draftId)}`;
}
