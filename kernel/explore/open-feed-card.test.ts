/*
 * Checks where a tap on a feed card leads: to the run address of an app, or to the overlay with
 * its queue. The apps are read from the fake router after a few turns, everything else from the
 * overlay store.
 */
import {
  closeOverlay,
  currentContentQueue,
  currentContentSeed,
} from '@/kernel/surfaces/overlay/overlay-store';
import { currentAddress } from '@/testing/fake-router';
import { settle } from '@/testing/settle';
import { openFeedCard } from './open-feed-card';

const card = (fields: object) => ({ id: 'p1', title: 'Harbour', body: '', tag: '', ...fields });
/**
 * The `.html` ending is enough to mark this as a page, and the app's id is taken out of the path.
 */
const page = 'https://a.test/x/app_0a1b2c3d4e/index.html';

afterEach(closeOverlay);

test.each([
  ['by its id', { kind: 'app', appId: 'app_5f6a7b8c9d' }, 'app_5f6a7b8c9d'],
  ['by the page that stands for its picture', { kind: 'app', cover: page }, 'app_0a1b2c3d4e'],
])('an app is found %s', async (_, fields, appId) => {
  openFeedCard(card(fields));
  for (let turn = 0; turn < 4; turn += 1) await settle();
  expect(currentAddress()).toContain(`/run/${appId}`);
});

test('the icon of an app is not opened as its page', async () => {
  // The address has `/apps/` in it, as a page would, so its kind as a picture has to be checked
  // first.
  const cover = 'https://a.test/apps/0a/app_0a1b2c3d4e/media/logo.svg';
  openFeedCard(card({ kind: 'app', appId: 'app_0a1b2c3d4e', cover }));
  for (let turn = 0; turn < 4; turn += 1) await settle();
  expect(currentAddress()).not.toContain('logo.svg');
});

// The seed has no cover, and the sound on the card must not be added as one.
test('anything else is shown with the others of its list, and no song as its picture', () => {
  const seed = { id: 'p1', title: 'Harbour', author: 'mira' };
  openFeedCard(card({ kind: 'music', cover: 'https://a.test/a.wav', seed }), [
    seed,
    { id: 'p2', title: 'Kite' },
  ]);
  jest.runOnlyPendingTimers();
  expect(currentContentSeed()).toEqual(seed);
  expect(currentContentQueue().map(({ id }) => id)).toEqual(['p1', 'p2']);
});
