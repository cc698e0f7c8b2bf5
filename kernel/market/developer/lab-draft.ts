import { runBase } from '@/kernel/apps/page/run-page-url';
import { DEFAULT_STARTER_APP_ID, STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { oneOf } from '@/kernel/net/fields';
import { isRecord } from '@/kernel/net/values';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell } from '@/kernel/signals/cell';
import { subscribeForegroundLeave } from '@/kernel/signals/foreground';
import { createOnce } from '@/kernel/signals/single-flight';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

const DEV_LAB_TABS = ['create', 'evolve', 'test'] as const;
type DevLabTab = (typeof DEV_LAB_TABS)[number];

/** What its maker has typed about an app, and about those that are there already. */
export interface DevLabDraft {
  activeTab: DevLabTab;
  /** Empty for none. */
  selectedTemplateId: string;
  appName: string;
  prompt: string;
  selectedTestAppId: string;
  testUrl: string;
  evolveAppId: string;
  evolvePrompt: string;
  /** Something was changed in this run of the app, or an app has been begun. */
  isModified: boolean;
}

/** What stands there once it was typed; the others have what the app proposes. */
type Typed = Partial<DevLabDraft>;

/** These make an app. */
const APP_FIELDS = ['selectedTemplateId', 'appName', 'prompt'] as const;
const OTHER_FIELDS = ['selectedTestAppId', 'testUrl', 'evolveAppId', 'evolvePrompt'] as const;
const QUIET_MS = 400;
const NOTHING: Typed = {};

const record = createKeptRecord<Typed>({
  prefix: 'orvanta.market.dev_lab_draft',
  empty: NOTHING,
  parse: readTyped,
  merge: (account, guest) => (account.isModified ? account : { ...account, ...guest }),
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

export async function loadDevLabDraft(): Promise<DevLabDraft> {
  return draftOf(await record.load(), fresh.get());
}

/** Shown at once, and written after a moment without another change. */
export function updateDevLabDraft(patch: Partial<DevLabDraft>): void {
  follow();
  fresh.set({ ...fresh.get(), isModified: true, ...patch });
  clearTimeout(timer);
  timer = setTimeout(keepDevLabDraft, QUIET_MS);
}

/** Writes what waits to be written. */
function keepDevLabDraft(): void {
  clearTimeout(timer);
  const typed = fresh.get();
  if (typed === NOTHING) return;
  void record
    .change((kept) => ({ ...kept, ...typed }))
    .then((kept) => {
      if (kept) forget(typed);
    });
}

/** An app has come of the draft. What was changed in it since then stays. */
export function dropSentDraft(sent: Pick<DevLabDraft, (typeof APP_FIELDS)[number]>): void {
  const now = getDevLabDraft();
  if (APP_FIELDS.some((field) => now[field] !== sent[field])) return;
  updateDevLabDraft({ selectedTemplateId: '', appName: '', prompt: '', isModified: false });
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
    clearTimeout(timer);
    fresh.set(NOTHING);
  });
});

function readTyped(stored: unknown): Typed | null {
  if (!isRecord(stored)) return null;
  const textsIn = (fields: readonly (keyof DevLabDraft)[]) =>
    Object.fromEntries(
      fields.flatMap((field) =>
        typeof stored[field] === 'string' ? [[field, stored[field]]] : [],
      ),
    );
  const app = textsIn(APP_FIELDS);
  // Whoever has only looked around has begun nothing.
  const isModified = stored.isModified === true && Object.values(app).some(Boolean);
  const activeTab = oneOf(stored, 'activeTab', DEV_LAB_TABS);
  return {
    ...textsIn(OTHER_FIELDS),
    ...(activeTab && { activeTab }),
    ...(isModified && { ...app, isModified }),
  };
}
