/*
 * Drives two listeners and one claim through a mocked platform, whose listener is captured as
 * `send` so the test can deliver links itself. All three share a single platform subscription.
 */
import { addEventListener } from 'expo-linking';
import { claimIncomingLinks, subscribeIncomingLinks } from './incoming-links';

jest.mock('expo-linking', () => ({ addEventListener: jest.fn() }));

test('a claimed link reaches nobody else; the platform is heard once, and only while wanted', () => {
  const remove = jest.fn();
  let send = (_event: { url: string }) => {};
  jest.mocked(addEventListener).mockImplementation((_, listener) => {
    send = listener;
    return { remove } as unknown as ReturnType<typeof addEventListener>;
  });
  const heard: string[] = [];
  const stops = [
    subscribeIncomingLinks((link) => heard.push(`intake ${link}`)),
    subscribeIncomingLinks((link) => heard.push(`poll ${link}`)),
    claimIncomingLinks((link) => link.includes('code=')),
  ];
  send({ url: 'orvanta://oauth?code=1' });
  send({ url: 'orvanta://vip' });
  expect(heard).toEqual(['intake orvanta://vip', 'poll orvanta://vip']);
  // The first two stops leave the claim in place, so the platform listener stays; only the third
  // finds nobody left and removes it.
  for (const stop of stops) stop();
  expect([jest.mocked(addEventListener).mock.calls.length, remove.mock.calls.length]).toEqual([
    1, 1,
  ]);
});
