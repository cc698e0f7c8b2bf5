/*
 * Checks which paths loadHomeRows asks for and what it leaves in homeRows, using a fake server and
 * a fake clock.
 */
import { DISCOVER_FEED_PATH } from '@/kernel/bff/discover/feed';
import { HOME_SURFACE_PATH } from '@/kernel/bff/home-surface/fetch-home-surface';
import { MOBILE_INIT_PATH } from '@/kernel/bff/home-surface/fetch-mobile-init';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { homeRows, loadHomeRows } from './kept-rows';

const BATCH = '/api/v1/mobile/recommendations/batch';
const surface = { quickRail: [{ id: 'news', label: 'News', icon: 'news' }] };
const init = (fields: object) => ({ ok: true, data: { surface, ...fields } });
/**
 * Queries are cut off and repeats merge, so only the distinct paths count.
 */
const pathsAsked = () => new Set(server.received.map(({ path }) => path.replace(/\?.*/, '')));

async function load(): Promise<void> {
  const loading = loadHomeRows();
  // The clock moves before the load is awaited, since anything waiting on a timer couldn't finish
  // otherwise.
  await jest.advanceTimersByTimeAsync(500);
  await loading;
}

test('one answer that has it all spares every other request', async () => {
  const apps = [{ appId: 'app_0a1b2c3d4e', title: 'Tip Splitter' }];
  server.answer(MOBILE_INIT_PATH, init({ apps, feed: [] }));
  await load();
  expect(homeRows.get()).toMatchObject({ rail: surface.quickRail, apps });
  expect(pathsAsked()).toEqual(new Set([MOBILE_INIT_PATH]));
});

test('without it the surface, the recommendations and then the feed are asked', async () => {
  // The agents fill the hero, with the subtitle becoming the detail. No section has rows, so the
  // feed has to come from the discover path.
  server.answer(BATCH, {
    data: { sections: {}, channels: { agents: [{ id: 'a', title: 'A', subtitle: 'Helps' }] } },
  });
  server.answer(DISCOVER_FEED_PATH, { ok: true, data: { items: [{ id: 'f', title: 'Fox' }] } });
  await load();
  expect(homeRows.get()).toMatchObject({
    hero: [{ id: 'a', detail: 'Helps' }],
    feed: [{ id: 'f' }],
  });
  expect([...pathsAsked()]).toEqual(
    expect.arrayContaining([MOBILE_INIT_PATH, HOME_SURFACE_PATH, BATCH, DISCOVER_FEED_PATH]),
  );
});

test('the next account sees no apps of the last, not even those that were still on their way', async () => {
  signInAs('ana');
  server.answer(MOBILE_INIT_PATH, init({ apps: [{ appId: 'app_ana', title: 'Diary' }] }));
  await load();
  expect(homeRows.get().apps).toHaveLength(1);
  // Deliberately not awaited yet: the change of account raises the turn while this load is under
  // way, so its answer with Ana's app no longer matches and is dropped.
  const late = loadHomeRows();
  signInAs('ben');
  await late;
  expect(homeRows.get().apps).toEqual([]);
});
