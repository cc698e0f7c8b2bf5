import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';

/** Each is fetched when it first shows. */
export const SCREENS = {
  // After the first frame, which has the header and the bar: a start doesn't grow with the features that Home shows.
  home: lazyScreen(
    async () => {
      await new Promise<void>((drawn) => void runWhenIdle(drawn));
      return (await import('@/kernel/home/home-screen')).KernelHomeScreen;
    },
    { hold: 'shelf' },
  ),
  today: lazyScreen(async () => (await import('@/kernel/today/today-screen')).KernelTodayScreen),
  create: lazyScreen(
    async () => (await import('@/kernel/creation/create-screen')).KernelCreateScreen,
  ),
  explore: lazyScreen(
    async () => (await import('@/kernel/explore/explore-screen')).KernelExploreScreen,
  ),
  // On the night of its tab, which no placeholder is drawn for.
  wonder: lazyScreen(
    async () => (await import('@/kernel/wonder/wonder-screen')).KernelWonderScreen,
    { hold: 'none' },
  ),
  profile: lazyScreen(
    async () => (await import('@/kernel/profile/profile-screen')).KernelProfileScreen,
  ),
  assistant: lazyScreen(
    async () => (await import('@/kernel/assistant/assistant-screen')).KernelAssistantScreen,
  ),
  venture: lazyScreen(
    async () => (await import('@/kernel/home/venture-screen')).KernelVentureScreen,
    { hold: 'shelf' },
  ),
  market: lazyScreen(
    async () => (await import('@/kernel/market/market-tab-screen')).MarketTabScreen,
    { hold: 'shelf' },
  ),
  run: lazyScreen(async () => (await import('@/kernel/run/run-screen')).KernelRunScreen),
  conversation: lazyScreen(
    async () => (await import('@/kernel/assistant/conversation-screen')).KernelConversationScreen,
  ),
  reels: lazyScreen(async () => (await import('@/kernel/reels/reels-screen')).KernelReelsScreen, {
    hold: 'none',
  }),
  oauthCallback: lazyScreen(
    async () =>
      (await import('@/kernel/sign-in/provider/oauth-callback-screen')).OauthCallbackScreen,
  ),
  payResult: lazyScreen(
    async () => (await import('@/kernel/payments/pay-result-screen')).PayResultScreen,
  ),
  stripeResult: lazyScreen(
    async () => (await import('@/kernel/payments/stripe-result-screen')).StripeResultScreen,
  ),
  notFound: lazyScreen(
    async () => (await import('@/kernel/shell/links/not-found-screen')).NotFoundScreen,
    { hold: 'none' },
  ),
};
