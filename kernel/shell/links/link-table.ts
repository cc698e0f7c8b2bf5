import { PRESET_REFINE_APP_ID, setAppRefineOpen } from '@/kernel/apps/app-refine';
import { parsePublicAppId } from '@/kernel/env/app-id';
import { openContentById, presentContentById } from '@/kernel/explore/open-content-link';
import { navigateScreen, replaceScreen } from '@/kernel/nav/go-screen';
import { keepSearchTerm } from '@/kernel/nav/search-term';
import { checkPaymentReturn } from '@/kernel/payments/payment-return';
import { checkoutStoreProduct } from '@/kernel/payments/store/store-checkout';
import { isSignedIn } from '@/kernel/session/session-settle';
import {
  openAppearance,
  openAuth,
  openCheckin,
  openCompute,
  openFavorites,
  openInbox,
  openOrderHistory,
  openProfile,
  openProfileEdit,
  openPublishCenter,
  openSettings,
  openVip,
} from '@/kernel/surfaces/chrome/chrome-sheets';
import {
  keepConversationAnchor,
  keepConversationThreadId,
  openConversation,
} from '@/kernel/surfaces/links/conversation-links';
import { keepCreateCategoryId } from '@/kernel/surfaces/links/create-category';
import {
  keepCreateJobId,
  keepCreateModeId,
  openCreateStudio,
  openCreateStudioHome,
  openCreateStudioJob,
} from '@/kernel/surfaces/links/create-links';
import {
  keepContentLinkId,
  keepExploreChannelId,
  openDiscoverChannel,
  openDiscoverList,
} from '@/kernel/surfaces/links/explore-links';
import type { LinkName } from '@/kernel/surfaces/links/link-names';
import type { LinkQuery, LinkTarget } from '@/kernel/surfaces/links/link-targets';
import {
  keepMarketScopeId,
  openAppMarket,
  openAppMarketApp,
  openAppMarketScope,
  openAppMarketSearch,
} from '@/kernel/surfaces/links/market-links';
import { keepTodayRoomId, openTodayHome, openTodayRoom } from '@/kernel/surfaces/links/today-links';
import { openVenture } from '@/kernel/surfaces/links/venture-links';
import {
  keepWonderSegmentId,
  openWonderHome,
  openWonderSegment,
} from '@/kernel/surfaces/links/wonder-links';
import { openAssistant, openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { keepSearchBucket } from '@/kernel/surfaces/overlay/search-bucket';
import { chooseLocale } from './link-locale';

/**
 * What each name of a link does. Links come from anybody: each parameter has its rule, and one that breaks it counts
 * as missing.
 */
export const LINK_TARGETS: Readonly<Record<LinkName, LinkTarget>> = {
  home(query) {
    const prompt = firstText(query, 'prompt', 'q');
    if (!prompt) return replaceScreen('/');
    const auto = firstText(query, 'auto');
    const more = auto && `&auto=${encodeURIComponent(auto)}`;
    navigateScreen(`/?prompt=${encodeURIComponent(prompt)}${more ?? ''}`);
  },
  reels: () => navigateScreen('/reels'),
  shorts: () => navigateScreen('/reels'),
  today(query) {
    const room = keepTodayRoomId(query.get('room'));
    if (room) openTodayRoom(room);
    else openTodayHome();
  },
  explore(query) {
    const channel = keepExploreChannelId(query.get('channel'));
    if (channel) openDiscoverChannel(channel);
    else openDiscoverList();
    const content = keepContentLinkId(query.get('content'));
    if (content) void presentContentById(content);
  },
  content: (query) => openContentById(query.get('id')),
  wonder(query) {
    const segment = keepWonderSegmentId(query.get('segment'));
    if (segment) openWonderSegment(segment);
    else openWonderHome();
  },
  create(query) {
    const job = keepCreateJobId(query.get('job'));
    if (job) return openCreateStudioJob(job);
    const category = keepCreateCategoryId(query.get('category'));
    const mode = keepCreateModeId(query.get('tab'));
    if (category) openCreateStudio(category, undefined, undefined, mode);
    else openCreateStudioHome(mode);
  },
  market(query) {
    const app = parsePublicAppId(query.get('app'));
    if (app.ok) return openAppMarketApp(app.appId);
    const term = keepSearchTerm(query.get('q'));
    const scope = keepMarketScopeId(query.get('scope'));
    if (term) openAppMarketSearch(term, scope ?? undefined);
    else if (scope) openAppMarketScope(scope);
    else openAppMarket();
  },
  venture: openVenture,
  assistant(query) {
    const threadId = keepConversationThreadId(query.get('thread'));
    if (!threadId) return navigateScreen('/assistant');
    openConversation({ threadId, anchorLineId: keepConversationAnchor(query.get('at')) });
  },
  search(query) {
    openSearch(query.get('q')?.trim(), keepSearchBucket(query.get('tab')) ?? undefined);
  },
  profile: () => openProfile(),
  inbox: () => openInbox(),
  favorites: (query) => openFavorites(keepSearchBucket(query.get('tab')) ?? undefined),
  publish: () => openPublishCenter(),
  vip: openVipCheckout,
  pay: openVipCheckout,
  compute(query) {
    const pack = query.get('pack') ?? query.get('package') ?? undefined;
    openCompute(pack, ...checkoutChoices(query));
  },
  test_pay: (query) => void checkoutStoreProduct(firstText(query, 'product') ?? 'credits.1000'),
  benefits: () => openVip(),
  result(query) {
    void checkPaymentReturn({
      stripeSession: firstText(query, 'session_id', 'sessionId'),
      antomPayment: firstText(query, 'paymentRequestId', 'orderId'),
    });
  },
  stripe_result(query) {
    void checkPaymentReturn({ stripeSession: firstText(query, 'session_id', 'sessionId') });
  },
  settings(query) {
    const choice = firstText(query, 'lang', 'locale');
    if (choice) chooseLocale(choice);
    openSettings();
  },
  locale: changeLocale,
  language: changeLocale,
  orders: () => openOrderHistory(),
  order_history: () => openOrderHistory(),
  account: () => openProfileEdit(),
  auth() {
    if (isSignedIn()) openProfile();
    else openAuth();
  },
  checkin: () => openCheckin(),
  appearance: () => openAppearance(),
  refine(query) {
    const appId = firstText(query, 'appId', 'id') ?? PRESET_REFINE_APP_ID;
    setAppRefineOpen(true);
    openAssistant('', { send: false });
    navigateScreen(`/run/${encodeURIComponent(appId)}?refine=1`);
  },
};

function openVipCheckout(query: LinkQuery): void {
  openVip(query.get('plan') ?? undefined, ...checkoutChoices(query));
}

function changeLocale(query: LinkQuery): void {
  const choice = firstText(query, 'lang', 'locale', 'set');
  if (choice) chooseLocale(choice);
}

/** Whether Antom, by which of its methods, and whether Stripe is chosen when the checkout opens. */
function checkoutChoices(query: LinkQuery) {
  const method = query.get('method') ?? query.get('antomMethod') ?? undefined;
  return [
    asksFor(query, 'antom', 'forceAntom'),
    method,
    asksFor(query, 'stripe', 'forceStripe'),
  ] as const;
}

function asksFor(query: LinkQuery, channel: string, force: string): true | undefined {
  const isAsked =
    query.get('channel') === channel || [force, channel].some((key) => query.get(key) === '1');
  return isAsked || undefined;
}

function firstText(query: LinkQuery, ...keys: string[]): string | null {
  return keys.map((key) => query.get(key)).find(Boolean) ?? null;
}
