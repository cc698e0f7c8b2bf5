/**
 * Where the code of each screen lies, but for Home's. In a browser one screen is many files, which it shares with others:
 * their names alone would be a twentieth of what every start loads.
 */
export const SCREEN_CODE = {
  today: async () => (await import('@/kernel/today/today-screen')).KernelTodayScreen,
  create: async () => (await import('@/kernel/creation/create-screen')).KernelCreateScreen,
  explore: async () => (await import('@/kernel/explore/explore-screen')).KernelExploreScreen,
  wonder: async () => (await import('@/kernel/wonder/wonder-screen')).KernelWonderScreen,
  profile: async () => (await import('@/kernel/profile/profile-screen')).KernelProfileScreen,
  assistant: async () =>
    (await import('@/kernel/assistant/assistant-screen')).KernelAssistantScreen,
  venture: async () => (await import('@/kernel/home/venture-screen')).KernelVentureScreen,
  market: async () => (await import('@/kernel/market/market-tab-screen')).MarketTabScreen,
  run: async () => (await import('@/kernel/run/run-screen')).KernelRunScreen,
  conversation: async () =>
    (await import('@/kernel/assistant/conversation-screen')).KernelConversationScreen,
  reels: async () => (await import('@/kernel/reels/reels-screen')).KernelReelsScreen,
  oauthCallback: async () =>
    (await import('@/kernel/sign-in/provider/oauth-callback-screen')).OauthCallbackScreen,
  payResult: async () => (await import('@/kernel/payments/pay-result-screen')).PayResultScreen,
  stripeResult: async () =>
    (await import('@/kernel/payments/stripe-result-screen')).StripeResultScreen,
  notFound: async () => (await import('@/kernel/shell/links/not-found-screen')).NotFoundScreen,
};
