import { runBase } from '@/kernel/apps/page/run-page-url';
import { DEFAULT_STARTER_APP_ID, STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { oneOf } from '@/kernel/net/fields';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { userIdOf } from '@/kernel/session/session-record';
import { sessionEndingFromExpiry } from '@/kernel/session/session-renewal';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell } from '@/kernel/signals/cell';
import { subscribeForegroundLeave } from '@/kernel/signals/foreground';
import { createOnce } from '@/kernel/signals/single-flight';
import { PRIVATE_HOSTING_PLANS } from '@/kernel/wallet/economy/hosting-plans';
import { bucketOfUser, type WorkspaceBucket } from '@/kernel/workspace/bucket';
import { laterDraft, waitingBeside } from '@/kernel/workspace/draft-rule';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { PUBLIC_PLAN } from './create/create-request';
import { readPrice } from './create/price-input';

const DEV_LAB_TABS = ['create', 'evolve', 'test'] as const;
type DevLabTab = (typeof DEV_LAB_TABS)[number];

/** What its maker has typed about an app, and about those that are there already. */
export interface DevLabDraft {
  activeTab: DevLabTab;
  /** Empty for none. */
  selectedTemplateId: string;
  appName: string;
  prompt: string;
  /** Who may use the app. */
  hostingPlan: string;
  /** What a year of it costs others, in credits. */
  annualPrice: number;
  selectedTestAppId: string;
  testUrl: string;
  evolveAppId: string;
  evolvePrompt: string;
  /** Something was changed in this run of the app, or an app has been begun. */
  isModified: boolean;
}

/** What stands there once it was typed; the others have what the app proposes. */
type Typed = Partial<DevLabDraft> & {
  /** When something was changed last, in ISO 8601. */
  at?: string;
  /** What has given way to another draft: of each only the part that did. */
  waiting?: readonly Typed[];
};

/** These make an app. */
const APP_FIELDS = ['selectedTemplateId', 'appName', 'prompt'] as const;
const TEST_FIELDS = ['selectedTestAppId', 'testUrl'] as const;
const EVOLVE_FIELDS = ['evolveAppId', 'evolvePrompt'] as const;
/** What belongs together: half of one draft beside half of another would be nobody's. */
const PARTS = [
  [...APP_FIELDS, 'hostingPlan', 'annualPrice', 'isModified'],
  TEST_FIELDS,
  EVOLVE_FIELDS,
] as const;
/** What somebody has written. The rest are choices. */
const WORDS = ['appName', 'prompt', 'testUrl', 'evolvePrompt'] as const;
const PUBLIC_AND_FREE = { hostingPlan: PUBLIC_PLAN, annualPrice: 0 };
const QUIET_MS = 400;
const NOTHING: Typed = {};

const record = createKeptRecord<Typed>({
  prefix: 'orvanta.market.dev_lab_draft',
  empty: NOTHING,
  parse: readTyped,
  merge: joinDrafts,
});

/** Typed a moment ago: the record does not have it yet. */
const fresh = createCell<Typed>(NOTHING);
let timer: ReturnType<typeof setTimeout> | undefined;

export const labDraftParts = { record, fresh };

export function createDefaultDraft(baseUrl: string): DevLabDraft {
  return {
    activeTab: 'create',
    selectedTemplateId: '',
    appName: '',
    prompt: '',
    ...PUBLIC_AND_FREE,
    selectedTestAppId: DEFAULT_STARTER_APP_ID,
    testUrl: `${baseUrl.replace(/\/+$/, '')}/run/${DEFAULT_STARTER_APP_ID}`,
    evolveAppId: STARTER_APP_IDS.FORGED_SAMPLE,
    evolvePrompt: '',
    isModified: false,
  };
}

export function draftOf(kept: Typed | null, typed: Typed): DevLabDraft {
  return { ...createDefaultDraft(runBase()), ...kept, ...typed };
}

export function getDevLabDraft(): DevLabDraft {
  return draftOf(record.get(), fresh.get());
}

/** For readers outside of views. @public */
export async function loadDevLabDraft(): Promise<DevLabDraft> {
  return draftOf(await record.load(), fresh.get());
}

/** Shown at once, and written after a moment without another change. */
export function updateDevLabDraft(patch: Partial<DevLabDraft>): void {
  follow();
  fresh.set({ ...fresh.get(), isModified: true, ...patch, at: new Date().toISOString() });
  clearTimeout(timer);
  timer = setTimeout(keepDevLabDraft, QUIET_MS);
}

/** Writes what waits to be written. */
function keepDevLabDraft(bucket?: WorkspaceBucket): void {
  clearTimeout(timer);
  const typed = fresh.get();
  if (typed === NOTHING) return;
  void record
    .change((kept) => ({ ...kept, ...typed }), bucket ? { bucket } : {})
    .then((kept) => {
      if (kept) forget(typed);
    });
}

/** The lab opens: in its empty parts stands what had to give way to another draft. */
export function resumeDevLabDraft(): void {
  // First, or what was cleared a moment ago would be written over it.
  keepDevLabDraft();
  void record.change((kept) => {
    const { waiting = [] } = kept;
    const next = PARTS.flatMap((part) => {
      const wordsIn = (draft: Typed) => wordsOf(pick(draft, part));
      const found = wordsIn(kept) ? undefined : waiting.find(wordsIn);
      return found ? [pick(found, part)] : [];
    });
    if (next.length === 0) return null;
    return { ...Object.assign({}, kept, ...next), waiting: waitingBeside(next, waiting, wordsOf) };
  });
}

export type SentDraft = Pick<DevLabDraft, (typeof APP_FIELDS)[number]>;

/** An app has come of the draft. What was changed in it since then stays. */
export async function dropSentDraft(sent: SentDraft): Promise<void> {
  void record.change((kept) => {
    const waiting = kept.waiting?.filter((draft) => wordsOf(draft) !== wordsOf(sent));
    return waiting?.length === kept.waiting?.length ? null : { ...kept, waiting };
  });
  await record.load();
  const now = getDevLabDraft();
  if (APP_FIELDS.some((field) => now[field] !== sent[field])) return;
  const blank = { selectedTemplateId: '', appName: '', prompt: '', isModified: false };
  updateDevLabDraft({ ...blank, ...PUBLIC_AND_FREE });
  keepDevLabDraft();
}

/** What was typed since the record was written stays. */
function forget(written: Typed): void {
  const left = Object.entries(fresh.get()).filter(
    ([field, value]) => written[field as keyof Typed] !== value,
  );
  fresh.set(left.length > 0 ? Object.fromEntries(left) : NOTHING);
}

const follow = createOnce(() => {
  subscribeForegroundLeave(keepDevLabDraft);
  subscribeAccountChange((_session, before) => {
    // A guest who signs in takes the draft along.
    if (before.kind === 'guest') return;
    // Who is writing when the sign-in expires finds all of it after the next one.
    if (sessionEndingFromExpiry()) keepDevLabDraft(bucketOfUser(userIdOf(before)));
    clearTimeout(timer);
    fresh.set(NOTHING);
  });
});

/** Each part as it was written last, in the tab in which its writer is. A plan without an app is none yet. */
function joinDrafts(account: Typed, guest: Typed): Typed {
  const later = laterDraft(account, guest);
  const earlier = later === account ? guest : account;
  const standing = PARTS.map((part) => {
    const isBegun = (draft: Typed) =>
      part.some((field) => !(field in PUBLIC_AND_FREE) && draft[field]);
    return pick(isBegun(later) || !isBegun(earlier) ? later : earlier, part);
  });
  const parts = [account, guest].flatMap((draft) => PARTS.map((part) => pick(draft, part)));
  const others = [...parts, ...(account.waiting ?? []), ...(guest.waiting ?? [])];
  return {
    ...Object.assign({}, ...standing),
    activeTab: later.activeTab,
    at: later.at,
    waiting: waitingBeside(standing, others, wordsOf),
  };
}

function pick(draft: Typed, part: readonly (keyof Typed)[]): Typed {
  return Object.fromEntries(
    part.flatMap((field) => (draft[field] === undefined ? [] : [[field, draft[field]]])),
  );
}

function wordsOf(draft: Typed): string {
  const words = WORDS.map((field) => draft[field] ?? '').join('\n');
  return words.trim() && words;
}

function readTyped(stored: unknown): Typed | null {
  if (!isRecord(stored)) return null;
  const waiting = Array.isArray(stored.waiting) ? stored.waiting.filter(isRecord) : [];
  return {
    ...readFields(stored),
    ...(waiting.length > 0 && { waiting: waiting.map(readFields) }),
  };
}

function readFields(stored: JsonRecord): Typed {
  const textsIn = (fields: readonly (keyof Typed)[]) =>
    Object.fromEntries(
      fields.flatMap((field) =>
        typeof stored[field] === 'string' ? [[field, stored[field]]] : [],
      ),
    );
  const app = textsIn(APP_FIELDS);
  // Whoever has only looked around has begun nothing.
  const isModified = stored.isModified === true && Object.values(app).some(Boolean);
  const activeTab = oneOf(stored, 'activeTab', DEV_LAB_TABS);
  const plan = PRIVATE_HOSTING_PLANS.find(({ id }) => id === stored.hostingPlan);
  return {
    ...textsIn([...TEST_FIELDS, ...EVOLVE_FIELDS, 'at']),
    ...(activeTab && { activeTab }),
    ...(plan && { hostingPlan: plan.id }),
    annualPrice: readPrice(`${stored.annualPrice ?? ''}`),
    ...(isModified && { ...app, isModified }),
  };
}
