/*
 * Checks the parts from which the screen is built: the order of the channel tabs, the growth of
 * the shown rows, the paged queue of a shelf and the reading of a channel's feed. The hooks run
 * against a fake device, server and connection, and time is let pass where a delay or a late
 * answer matters. Several cases depend on the order of their steps, since each expectation builds
 * on the state that the step before has left.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { DISCOVER_FEED_PATH } from '@/kernel/bff/discover/feed';
import { writePublishState } from '@/kernel/creation/publish/publish-state';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { tellConnection } from '@/testing/fake-connection';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { channelTabs, pickChannelTab } from './channel-tabs';
import { pagedMoreByIds, seedIndexOf } from './page-queue';
import { useExploreFeedLane } from './use-feed-lane';
import { useFeedRoom } from './use-feed-room';

/**
 * Every card has a seed, so none drops out of a queue and the length of a queue equals the number
 * of rows.
 */
const cards = (count: number) =>
  Array.from({ length: count }, (_, at) => {
    const id = `c${at}`;
    return { id, title: id, body: '', tag: '', seed: { id, title: id } };
  });

describe('the rail of channels', () => {
  const open = ['creative', 'apps', 'insights', 'theater', 'agents'];
  // The second extra repeats the id of an open channel. No expected list names apps twice, so an
  // extra must not add a second tab for it.
  const extras = [
    { id: 'gardens', label: 'Gardens' },
    { id: 'apps', label: 'Twin' },
  ];
  test.each([
    ['shows what is on, then what was added', false, null, ['recommend', ...open, 'gardens']],
    [
      'shows what somebody asked for',
      false,
      'music',
      ['recommend', 'creative', 'apps', 'insights', 'music', 'theater', 'agents', 'gardens'],
    ],
    ['may be short', true, 'apps', ['recommend', 'apps', 'insights', 'creative']],
    ['grows by one', true, 'gardens', ['recommend', 'apps', 'insights', 'creative', 'gardens']],
  ])('%s', (_, isSimple, requested, ids) => {
    const tabs = channelTabs(HOME_TEXTS.english, { open, extras, isSimple, requested });
    expect(tabs.map(({ id }) => id)).toEqual(ids);
    // An id that has no tab leads to the recommended channel, whichever tabs are there.
    expect(pickChannelTab(tabs, 'gone').id).toBe('recommend');
  });
});

test('the feed grows at its end, but not by itself, and not twice at once', async () => {
  const all = cards(35);
  const scrollTo = (y: number) =>
    ({ nativeEvent: { contentOffset: { y } } }) as NativeSyntheticEvent<NativeScrollEvent>;
  const { result } = await renderHook(() => useFeedRoom(all, 'music'));
  const reachEnd = () => act(() => result.current.onEndReached());
  // The first report comes before any scrolling. After the wait the settling time of 400 ms is
  // over too, yet the second is still ignored, because nobody has scrolled: the list stays at its
  // first page of 10.
  await reachEnd();
  await pass(500);
  await reachEnd();
  expect(result.current.rows).toHaveLength(10);
  // The offset must exceed 60, so 61 is just enough. The first report then grows the list to 20,
  // and the second falls within the 350 ms between two steps of growth and is dropped.
  result.current.onScroll(scrollTo(61));
  await reachEnd();
  await reachEnd();
  expect(result.current.rows).toHaveLength(20);

  // The sheet steps past the last card twice before the screen is drawn again.
  const { queue, more } = result.current.queue();
  expect([queue.length, more.left]).toEqual([20, 15]);
  // Both calls share one act, so no new rows are drawn between them. The second must count from
  // what the first has reached: 20 grows to 30 and leaves 5, then to 35 and leaves 0.
  await act(() => {
    expect(more.expand()).toMatchObject({ left: 5 });
    expect(more.expand()).toMatchObject({ left: 0 });
  });
  expect(result.current.rows).toHaveLength(35);
  // Folding also starts the gate afresh, so the report right after it needs a new scroll and
  // leaves the 10 rows alone.
  await act(() => result.current.fold());
  await reachEnd();
  expect(result.current.rows).toHaveLength(10);
});

test('a shelf is stepped through page by page, past what opens otherwise', () => {
  // The app has no seed and therefore never enters the index: of the four ids in the rest three
  // remain, which is the count expected first.
  const shelf = [...cards(4), { id: 'app' }];
  const more = pagedMoreByIds(seedIndexOf(shelf), ['c0'], ['app', 'c1', 'c2', 'c3'], 2);
  // Each step returns the peers and all that was taken so far, not just the new page. With pages
  // of 2 the second step takes the one that is left.
  const ids = () => {
    const { queue = [], left } = more?.expand() ?? {};
    return [queue.map(({ id }) => id).join(' '), left];
  };
  expect(more?.left).toBe(3);
  expect([ids(), ids()]).toEqual([
    ['c0 c1 c2', 1],
    ['c0 c1 c2 c3', 0],
  ]);
  // Here the rest holds nothing but the app, so nothing can be stepped to and there is no pager at
  // all.
  expect(pagedMoreByIds(seedIndexOf(shelf), ['c0'], ['app'], 2)).toBeNull();
});

describe('the feed of a channel', () => {
  const answer = (...ids: string[]) =>
    server.answer(DISCOVER_FEED_PATH, {
      ok: true,
      data: { items: ids.map((id) => ({ id, title: id })) },
    });
  const render = (initialProps: { channel: string }) =>
    renderHookInApp(({ channel }: { channel: string }) => useExploreFeedLane(channel), {
      initialProps,
    });
  // Compares the beginning of the path, since the channel follows in the query.
  const reads = () =>
    server.received.filter(({ path }) => path.startsWith(DISCOVER_FEED_PATH)).length;

  test('is there at once from the last run, and stays when nothing new comes', async () => {
    const stored = JSON.stringify([{ id: 'old', title: 'Old' }]);
    device.values.set('orvanta:feed_snapshot:music:en', stored);
    const { result } = await render({ channel: 'music' });
    await pass(100);
    expect(result.current).toMatchObject({ live: [{ id: 'old' }], isWaiting: false });
    answer('new');
    await act(() => result.current.refresh());
    expect(result.current.live).toMatchObject([{ id: 'new' }]);
    // Takes the answer away, so that the next refresh brings no items and the rows in view have to
    // stay.
    server.reset();
    await act(() => result.current.refresh());
    expect(result.current.live).toMatchObject([{ id: 'new' }]);
  });

  test('changes nothing in view by itself, only for whoever asks', async () => {
    const titled = [...'abcdefg'].map((id) => ({ id, title: id }));
    device.values.set('orvanta:feed_snapshot:gardens:en', JSON.stringify(titled));
    const { result } = await render({ channel: 'gardens' });
    await pass(100);
    answer('new', 'b', 'a');
    await act(async () => {
      // Losing and regaining the connection causes a read that nobody asked for. The first five
      // rows keep their place, f and g make way, and of the answer only the new piece is added
      // below, as a and b are in view already.
      tellConnection(false);
      tellConnection(true);
    });
    await pass(100);
    const ids = () => result.current.live?.map(({ id }) => id).join(' ');
    expect(ids()).toBe('a b c d e new');
    await act(() => result.current.refresh());
    expect(ids()).toBe('new b a');
  });

  test('is read once more when works were published, and not for what was so before', async () => {
    // Written before the hook is there, so it must not count as news: the feed is read once, on
    // entering.
    await writePublishState('j0', { phase: 'published', contentId: 'c0' });
    answer('a');
    await render({ channel: 'theater' });
    await pass(1000);
    expect(reads()).toBe(1);
    // Two works published together lead to one further read, not two.
    await act(async () => {
      await writePublishState('j1', { phase: 'published', contentId: 'c1' });
      await writePublishState('j2', { phase: 'published', contentId: 'c2' });
    });
    await pass(1000);
    expect(reads()).toBe(2);
  });

  test('never shows the answer for a channel that was left', async () => {
    const late = Promise.withResolvers<void>();
    // Holds back the answer for the first channel until the second is open. When it comes, its
    // lane no longer matches the one shown, so it is dropped.
    server.responders.set(DISCOVER_FEED_PATH, async ({ path }) => {
      const id = new URLSearchParams(path.split('?')[1]).get('channel');
      if (id === 'agents') await late.promise;
      return { body: { items: [{ id, title: id }] } };
    });
    const { result, rerender } = await render({ channel: 'agents' });
    await rerender({ channel: 'creative' });
    late.resolve();
    await pass(100);
    expect(result.current.live).toMatchObject([{ id: 'creative' }]);
  });
});
