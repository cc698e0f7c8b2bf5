/*
 * Creates, reads and updates shared plan sessions over calls that don't carry the user's identity.
 * Each answer is unwrapped by labData and rebuilt field by field, with defaults for what can't be
 * read and null when an essential field is missing, which makes the call fail. Creating a session,
 * fetching one and fetching deltas then fall back to sample data, whereas a heartbeat gives false
 * and a patch hands its failure to the caller.
 */
import { flagOf, listOf, numberOf, oneOf, recordOf, textOf } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import type { CollabBlackboard, CollabParticipant, CollabSession } from './collab-session';
import { SHOWCASE_COLLAB_SESSION } from './collab-showcase';
import { askOpenly, labData } from './lab-calls';

export interface BlackboardDelta {
  /** Of the blackboard's data. */
  key: string;
  value: unknown;
  /** Such as "set". */
  op: string;
  authorId: string;
  timestamp: number;
}

export interface BlackboardDeltaPage {
  currentVersion: number;
  deltas: BlackboardDelta[];
}

interface SessionRequest {
  goal: string;
  playbookId?: string;
  ownerName: string;
  device: string;
}

type BlackboardPatch = Pick<BlackboardDelta, 'key' | 'value' | 'op'> & { authorId?: string };

interface BlackboardPatchResult {
  newVersion: number;
  blackboard: CollabBlackboard;
}

export const COLLAB_PATH = '/v1/orch/collab/sessions';

/**
 * Marks sessions made up on the device; isShowcaseSession relies on this prefix to tell them from
 * the service's own.
 */
const LOCAL_ID = 'cs_local_';

/** Always gives a session: an example when none can be had. */
export async function createCollabSession(request: SessionRequest): Promise<CollabSession> {
  const session = await askOpenly({ path: COLLAB_PATH, body: request }, readSessionAnswer);
  if (session.ok) return session.value;
  const { goal, playbookId } = request;
  const sessionId = LOCAL_ID + Date.now().toString(36);
  // The copy is shallow: participants and blackboard are the sample's own objects, shared by every
  // fallback session, so changing them in place would change the sample too. The playbook is
  // overwritten even when the request has none.
  return { ...SHOWCASE_COLLAB_SESSION, goal, playbookId, sessionId };
}

/** For views that show a sample when there is no session. @public */
export function fetchCollabSession(sessionId: string): Promise<CollabSession> {
  return askOpenly({ path: pathOf(sessionId) }, readSessionAnswer).then(
    valueOr(SHOWCASE_COLLAB_SESSION),
  );
}

export function isShowcaseSession({ sessionId }: CollabSession): boolean {
  return sessionId.startsWith(LOCAL_ID) || sessionId === SHOWCASE_COLLAB_SESSION.sessionId;
}

/** Whether the session still knows the participant. */
export function sendCollabHeartbeat(sessionId: string, participantId: string): Promise<boolean> {
  const call = { path: `${pathOf(sessionId)}/heartbeat`, body: { participantId } };
  // A false flag is turned into null so that it counts as a failed read; a refusal and a lost
  // connection both end as false.
  return askOpenly(call, (answer) => flagOf(answer, 'ok') || null).then(valueOr(false));
}

/** What has changed since a version. */
export async function fetchBlackboardDelta(
  sessionId: string,
  fromVersion: number,
): Promise<BlackboardDeltaPage> {
  const call = { path: `${pathOf(sessionId)}/blackboard/delta`, query: { fromVersion } };
  const page = await askOpenly(call, (answer) => {
    const data = labData(answer);
    const deltas = listOf(data, 'deltas', readDelta);
    // An empty list is still truthy, so a page without changes stays a real page; only a null list
    // leads to the sample. Without a readable version the caller stays at the one it asked from.
    return deltas && { currentVersion: numberOf(data, 'currentVersion') ?? fromVersion, deltas };
  });
  return page.ok ? page.value : showcaseDelta(fromVersion);
}

/** For agents that a host brings. @public */
export function patchBlackboard(
  sessionId: string,
  patches: readonly BlackboardPatch[],
  expectedVersion?: number,
): Promise<Result<BlackboardPatchResult>> {
  const timestamp = Date.now();
  // authorId comes after the spread so that the default also replaces an empty string. All patches
  // of one call share a single timestamp.
  const signed = patches.map((patch) => ({
    ...patch,
    authorId: patch.authorId || 'current_user',
    timestamp,
  }));
  const body = { patches: signed, expectedVersion };
  return askOpenly({ path: `${pathOf(sessionId)}/blackboard/patch`, body }, (answer) => {
    const data = labData(answer);
    const newVersion = numberOf(data, 'newVersion');
    const blackboard = recordOf(data, 'blackboard');
    // The version is compared with null because 0 is a valid number that a plain truth test would
    // reject.
    if (newVersion === null || !blackboard) return null;
    return { newVersion, blackboard: readBlackboard(blackboard) };
  });
}

/**
 * Encoding keeps an id within one path segment: 'a/b' becomes 'a%2Fb'.
 */
function pathOf(sessionId: string): string {
  return `${COLLAB_PATH}/${encodeURIComponent(sessionId)}`;
}

function readSessionAnswer(answer: unknown): CollabSession | null {
  const session = recordOf(labData(answer), 'session');
  const sessionId = textOf(session, 'sessionId');
  if (!sessionId) return null;
  return {
    sessionId,
    tenantId: textOf(session, 'tenantId') ?? undefined,
    playbookId: textOf(session, 'playbookId') ?? undefined,
    goal: textOf(session, 'goal') ?? '',
    createdAt: numberOf(session, 'createdAt') ?? 0,
    participants: listOf(session, 'participants', readParticipant, { unique: 'id' }) ?? [],
    blackboard: readBlackboard(recordOf(session, 'blackboard')),
  };
}

/**
 * A participant needs both an id and a name, or the row gives null. A role other than 'owner'
 * reads as 'contributor'.
 */
function readParticipant(row: unknown): CollabParticipant | null {
  const id = textOf(row, 'id');
  const name = textOf(row, 'name');
  if (!id || !name) return null;
  return {
    id,
    name,
    role: oneOf(row, 'role', ['owner']) ?? 'contributor',
    joinedAt: numberOf(row, 'joinedAt') ?? 0,
    lastHeartbeat: numberOf(row, 'lastHeartbeat') ?? 0,
    device: textOf(row, 'device') ?? '',
  };
}

/**
 * Accepts null, so a session whose blackboard is missing or malformed still gets an empty one at
 * version 0.
 */
function readBlackboard(blackboard: JsonRecord | null): CollabBlackboard {
  return {
    version: numberOf(blackboard, 'version', { min: 0, whole: true }) ?? 0,
    data: recordOf(blackboard, 'data') ?? {},
    lastModifiedAt: numberOf(blackboard, 'lastModifiedAt') ?? 0,
  };
}

/**
 * Only the key is required. The value is passed on unchecked, so whoever applies a delta must cope
 * with whatever type it has.
 */
function readDelta(row: unknown): BlackboardDelta | null {
  const key = textOf(row, 'key');
  if (!isRecord(row) || !key) return null;
  return {
    key,
    value: row.value,
    op: textOf(row, 'op') ?? 'set',
    authorId: textOf(row, 'authorId') ?? '',
    timestamp: numberOf(row, 'timestamp') ?? 0,
  };
}

/**
 * The version is one above the one asked from, so 2 gives 3; a caller that feeds it back in sees
 * it rise with each call.
 */
function showcaseDelta(fromVersion: number): BlackboardDeltaPage {
  return {
    currentVersion: fromVersion + 1,
    deltas: [
      {
        key: 'activeStep',
        value: 'step_vector_rerank',
        op: 'set',
        authorId: 'usr_showcase_owner',
        timestamp: Date.now() - 2_000,
      },
    ],
  };
}
