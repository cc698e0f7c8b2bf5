import { appValueName } from '@/kernel/apps/app-values/account-place';
import { type AppValue, appValue } from '@/kernel/apps/app-values/app-value';
import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import type { JsonRecord } from '@/kernel/net/values';
import { GUEST_BUCKET, settledWorkspaceBucket } from '@/kernel/workspace/bucket';
import { registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';
import { givenText } from './given-text';

interface Entry {
  /** As the page names it. */
  key: string;
  name: string;
  value: AppValue;
  isGuests: boolean;
}

type EntryHandler = (
  entry: Entry,
  payload: JsonRecord,
  context: CapabilityContext,
) => Promise<object>;

/** For each entry, the text that the running page last read or wrote. Its next change is based on that text. */
const seen = new Map<string, string | null>();

export function registerAppStorageCapabilities(): void {
  registerEntry('system.storage.get', '读取应用存储', readEntry);
  registerEntry('system.storage.set', '写入应用存储', (entry, { value, before }, context) =>
    changeEntry(entry, givenText(value), context, before),
  );
  registerEntry('system.storage.delete', '删除应用存储', (entry, _, context) =>
    changeEntry(entry, null, context),
  );
}

function registerEntry(id: string, label: string, handle: EntryHandler): void {
  const handler = async (payload: JsonRecord, context: CapabilityContext) => {
    const key = givenText(payload.key);
    if (!key) return { ok: false, reason: 'key_required' };
    const bucket = await settledWorkspaceBucket();
    const name = appValueName(context.appId ?? 'app_default', bucket, key);
    const entry = { key, name, value: appValue(name, bucket), isGuests: bucket === GUEST_BUCKET };
    return handle(entry, payload, context);
  };
  registerCapability({ id, tier: 0, label, handler });
}

/** The device's copy is there at once; what the account holds by now follows. */
async function readEntry(entry: Entry, _: JsonRecord, context: CapabilityContext): Promise<object> {
  const { name, value, isGuests } = entry;
  const isFirst = !seen.has(name);
  if (isFirst) follow(entry, context);
  let held = await value.read();
  if (!held.failed && held.text === null && !isGuests) {
    const isAnswered = await value.sync();
    held = await value.read();
    // The account can't be reached and may hold a value. If the page were told that there is none, it would start
    // afresh and overwrite that value.
    if (!isAnswered && held.text === null) return { ok: false, reason: 'cloud_unreachable' };
  } else if (isFirst) void value.sync();
  if (held.failed) return { ok: false, reason: 'read_failed' };
  seen.set(name, held.text);
  return { ok: true, value: held.text };
}

async function changeEntry(
  entry: Entry,
  own: string | null,
  context: CapabilityContext,
  before?: unknown,
): Promise<object> {
  const { name, value } = entry;
  const made = typeof before === 'string' ? before : seen.get(name);
  const ok = await value.change(own, made === undefined ? (await value.read()).text : made);
  // If the page was closed while this was being stored, the next run of the app still has to follow the entry.
  if (ok && !seen.has(name)) follow(entry, context, own);
  else if (ok) seen.set(name, own);
  void value.sync(true);
  return { ok };
}

/** Tells the page of each new text, whoever has written it, until it is left. */
function follow(
  { key, name, value }: Entry,
  context: CapabilityContext,
  text: string | null = null,
): void {
  seen.set(name, text);
  const unsubscribe = value.subscribe((news) => {
    const detail = scriptLiteral({ key, value: news });
    context.injectScript(
      `try { window.dispatchEvent(new CustomEvent('vokt:stored', { detail: ${detail} })); } catch (_) {}`,
    );
  });
  context.registerCleanup(() => {
    unsubscribe();
    seen.delete(name);
  });
}
