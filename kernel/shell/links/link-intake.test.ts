import { beginSocialAttempt, endSocialAttempt } from '@/kernel/sign-in/provider/social-attempt';
import { redirectSystemPath } from './browser-return';

type Intake = typeof import('./link-intake');

const mockSystem = {
  initialLink: null as string | null,
  send: (_link: string) => {},
  settle: () => {},
};
const send = (link: string) => mockSystem.send(link);

jest.mock('@/kernel/platform/incoming-links', () => ({
  readInitialLink: async () => mockSystem.initialLink,
  subscribeIncomingLinks: (listener: (link: string) => void) => {
    mockSystem.send = listener;
    return () => undefined;
  },
}));
jest.mock('@/kernel/session/session-settle', () => {
  let settled = false;
  return {
    isSessionSettled: () => settled,
    whenSessionSettled: (callback: () => void) => {
      mockSystem.settle = () => {
        settled = true;
        callback();
      };
    },
  };
});

/** As the app finds it when it starts. */
function freshIntake(): Intake {
  let intake: Intake | null = null;
  jest.isolateModules(() => {
    intake = require('./link-intake');
  });
  return intake as unknown as Intake;
}

beforeEach(() => {
  mockSystem.initialLink = null;
});

test('links wait for the navigation and the session, the newest eight, each once', async () => {
  const { markNavigationReady, subscribeDeepLinks } = freshIntake();
  const followed: string[] = [];
  mockSystem.initialLink = 'orvanta://9';
  subscribeDeepLinks((link) => followed.push(link));
  for (let n = 1; n <= 9; n += 1) send(`orvanta://${n}`);
  send('orvanta://3');
  await Promise.resolve();
  markNavigationReady();
  expect(followed).toEqual([]);
  mockSystem.settle();
  expect(followed).toEqual([2, 4, 5, 6, 7, 8, 3, 9].map((n) => `orvanta://${n}`));
});

test('a link told twice is followed once; tapped again later, it is followed again', () => {
  const { markNavigationReady, subscribeDeepLinks } = freshIntake();
  const followed: string[] = [];
  markNavigationReady();
  const unsubscribe = subscribeDeepLinks((link) => followed.push(link));
  mockSystem.settle();
  send('orvanta://vip');
  jest.advanceTimersByTime(500);
  send('orvanta://vip');
  expect(followed).toHaveLength(1);
  jest.advanceTimersByTime(400);
  send('orvanta://vip');
  expect(followed).toHaveLength(2);
  unsubscribe();
  send('orvanta://today');
  subscribeDeepLinks((link) => followed.push(`then ${link}`));
  expect(followed[2]).toBe('then orvanta://today');
});

test('each link has one follower: the router, the intake, or the sign-in that waits for it', () => {
  const { markNavigationReady, subscribeDeepLinks } = freshIntake();
  const followed = jest.fn();
  markNavigationReady();
  subscribeDeepLinks(followed);
  mockSystem.settle();
  const whoFollows = (link: string) => {
    followed.mockClear();
    send(link);
    const routed = redirectSystemPath({ path: link, initial: false });
    return [followed.mock.calls.length > 0 ? 'intake' : null, routed];
  };
  const back = 'revididavu://oauth/callback?code=c';
  expect(whoFollows(back)).toEqual([null, '/oauth/callback?code=c']);
  const attempt = beginSocialAttempt('google', 'revididavu://oauth/callback');
  expect(whoFollows(back)).toEqual([null, null]);
  endSocialAttempt(attempt);
  expect(whoFollows('orvanta://pay/result/?orderId=o')).toEqual([null, '/pay/result?orderId=o']);
  expect(whoFollows('revididavu://vip')).toEqual(['intake', null]);
  expect(whoFollows('http://pay/result')).toEqual([null, null]);
  expect(redirectSystemPath({ path: 'revididavu://vip', initial: true })).toBe('/');
});
