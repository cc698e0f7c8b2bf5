import { markAppAsOwned } from '@/kernel/apps/app-ownership';
import { createAndPublishMicroApp } from '@/kernel/apps/catalog/catalog';
import { loadApps } from '@/kernel/apps/catalog/catalog-lists';
import { openApp } from '@/kernel/apps/open-app';
import type { NewMicroApp } from '@/kernel/bff/catalog/catalog-api';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { dropSentDraft, type SentDraft } from '@/kernel/market/developer/lab-draft';
import { listOf, recordOf, textOf } from '@/kernel/net/fields';
import { paidOf } from '@/kernel/net/paid';
import type { Failure, Result } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { asText } from '@/kernel/net/values';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { readCreditsFor } from '@/kernel/wallet/credits-for';
import { isOpen } from '@/kernel/wallet/order-life';
import { type PurchaseOrder, purchaseOrders } from '@/kernel/wallet/purchase-orders';
import { type PurchaseKind, spendOnce, UNREAD } from '@/kernel/wallet/spend-once';
import { inThisWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';

/** One press at a time. */
export const NEW_APP_ORDER = 'new-app';

/**
 * - short: there are too few credits
 * - failed: there is no app, and nothing was paid; the server may say why
 * - unheard: it was ordered, now or before, and no answer came. For ten minutes the next press only looks for it
 * - unreached: nothing was sent
 */
type NewAppOutcome =
  | ({ state: 'made' } & BuiltApp)
  | { state: 'short' | 'failed' | 'unheard' | 'unreached'; reason?: string };

/** The server says it in the same way. */
const SHORT: Failure = { reason: 'refused', status: 402, error: 'http' };

const NO_DRAFT: SentDraft = { appName: '', prompt: '', selectedTemplateId: '' };

interface BuiltApp {
  app: CatalogApp;
  /** Where the answer got lost it was found among the user's apps, and may be another one. Its words are kept then. */
  isCertain: boolean;
}

/** An app takes minutes to be built, and "My apps" shows nothing of it before. */
export const NEW_APP: PurchaseKind<BuiltApp> = {
  latestMs: 600_000,
  nameOf: ({ app }) => app.appId,
  find: findBuilt,
  tellLate: tellBuilt,
};

/** Has an app built and published. `draft` stands in the form, and leaves it once the app is there. */
export async function orderNewApp(
  request: NewMicroApp,
  cost: number,
  draft: SentDraft = NO_DRAFT,
): Promise<NewAppOutcome> {
  const result = await spendOnce<BuiltApp>({
    ...NEW_APP,
    key: NEW_APP_ORDER,
    wish: JSON.stringify(request),
    async prepare() {
      const [mine, credits] = await Promise.all([loadApps('mine', '', true), readCreditsFor(cost)]);
      if (credits !== null && credits < cost) return { ok: false, failure: SHORT };
      if (!mine.ok && paidOf(mine) === 'refused') return mine;
      if (!mine.ok || credits === null) return { ok: false, failure: UNREAD };
      const apps = mine.value.map(({ appId }) => appId);
      return { before: { apps, name: request.name, draft } };
    },
    async send(idempotencyKey) {
      const made = await createAndPublishMicroApp(request, idempotencyKey);
      return made.ok ? { ok: true, value: { app: made.value, isCertain: true } } : made;
    },
  });
  if (result.ok) {
    void markAppAsOwned(result.value.app.appId);
    if (result.value.isCertain) void dropSentDraft(draft);
    return { state: 'made', ...result.value };
  }
  const { failure } = result;
  if (failure.status === SHORT.status) return { state: 'short' };
  if (failure === UNREAD) return { state: 'unreached' };
  if (paidOf(result) === 'unknown') return { state: 'unheard' };
  return { state: 'failed', reason: serverWords(failure) ?? undefined };
}

/** An app that has come since. Of several orders without an answer each gets the one that bears its name. */
async function findBuilt(
  { before, came }: PurchaseOrder,
  others: readonly PurchaseOrder[],
  isLast: boolean,
): Promise<Result<BuiltApp> | null> {
  const mine = await loadApps('mine', '', true);
  if (!mine.ok) return mine;
  const known = listOf(before, 'apps', (id) => asText(id)) ?? [];
  const taken = [...known, ...others.flatMap((other) => other.came ?? [])];
  const fresh = mine.value.filter(({ appId }) => (came ? appId === came : !taken.includes(appId)));
  const name = textOf(before, 'name');
  const named = fresh.find(({ title }) => title === name);
  // The server may have given it a name of its own, but not that of another order.
  const names = others.map((other) => textOf(other.before, 'name'));
  const mayBeIt = ({ title }: CatalogApp) => !others.some(isOpen) && !names.includes(title);
  // Until then its own may still come, and another device may have had one made.
  const app = named ?? (came ? fresh[0] : isLast ? fresh.find(mayBeIt) : undefined);
  // What nobody has named has the same name on all devices, and so has what began with a template.
  const draft = recordOf(before, 'draft');
  const isOwnName = textOf(draft, 'appName') === name && !textOf(draft, 'selectedTemplateId');
  const isCertain = fresh.length === 1 && named !== undefined && isOwnName;
  return app ? { ok: true, value: { app, isCertain } } : null;
}

/**
 * Its user has waited for it, or has given it up. What was written for it stays in the form until they have seen the app:
 * pressed again, it opens.
 */
function tellBuilt({ key, before }: PurchaseOrder, { app, isCertain }: BuiltApp): void {
  const { appId, title, cdnUrl } = app;
  void markAppAsOwned(appId);
  const onPress = inThisWorkspace(() => {
    void purchaseOrders.noteTold(key, workspaceCacheBucket());
    if (isCertain) void dropSentDraft({ ...NO_DRAFT, ...recordOf(before, 'draft') });
    void openApp(appId, title, cdnUrl);
  });
  const { earlierReady } = textsNow(DEVELOPER_TEXTS).create;
  showToast(interpolate(earlierReady, { name: nameInText(title) }), {
    type: 'success',
    action: { label: textsNow(MARKET_TEXTS).detailOpen, onPress },
  });
}
