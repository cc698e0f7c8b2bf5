import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { type LazyOptions, lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import type { SCREEN_CODE } from './screen-code';

/** Each is fetched when it first shows. */
export const SCREENS = {
  // Home is fetched after the first frame, which has the header and the bar: what Home shows doesn't slow the start.
  home: lazyScreen(
    async () => {
      await new Promise<void>((drawn) => void runWhenIdle(drawn));
      return (await import('@/kernel/home/home-screen')).KernelHomeScreen;
    },
    { hold: 'shelf' },
  ),
  today: late('today'),
  create: late('create'),
  explore: late('explore'),
  // Wonder shows no placeholder: none of them fits the dark ground of its tab.
  wonder: late('wonder', { hold: 'none' }),
  profile: late('profile'),
  assistant: late('assistant'),
  venture: late('venture', { hold: 'shelf' }),
  market: late('market', { hold: 'shelf' }),
  run: late('run'),
  conversation: late('conversation'),
  reels: late('reels', { hold: 'none' }),
  oauthCallback: late('oauthCallback'),
  payResult: late('payResult'),
  stripeResult: late('stripeResult'),
  notFound: late('notFound', { hold: 'none' }),
};

function late(name: keyof typeof SCREEN_CODE, options?: LazyOptions) {
  return lazyScreen(async () => (await import('./screen-code')).SCREEN_CODE[name](), options);
}
