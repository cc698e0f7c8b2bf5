/*
 * Checks what the search overlay concludes from its lanes and lists: whether a term has found
 * anything, what the tab in front shows, when the search counts as fruitless, and which works
 * repeat an own one. Most of this runs on plain objects. The last test draws the hook that takes
 * over a handed query and tab, and leads it through opening, closing and changes of account, where
 * the order of the steps matters.
 */
import { act } from '@testing-library/react-native';
import type { SearchRow } from '@/kernel/apps/search-row';
import { clearStage } from '@/kernel/stage/stage';
import { closeOverlay, openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { judgeTerm } from './judge-term';
import { findsNothing, type SearchLanes, shownLists, worksOfNoOtherLane } from './shown-lists';
import { useHandedSearch } from './use-handed-search';

/**
 * A lane at rest. With null as its answered term it stands for one that has failed or has not been
 * asked.
 */
const port = (answered: string | null, ...hits: object[]) => ({ answered, hits, loading: false });

test.each([
  ['a lane has something', 'cats', [port('cats', {}), port(null)], false, true],
  ['only the last term had', 'cats', [port('dogs', {}), port('cats')], false, null],
  ['the tab has something', 'cats', [port(null), port(null)], true, true],
  ['all lanes have nothing', 'cats', [port('cats'), port('cats')], false, false],
  ['a lane has failed', 'cats', [port('cats'), port(null)], false, null],
  ['the field holds another by now', 'cat', [port('cats', {})], true, null],
])('a term is judged when %s', (_, query, lanes, hasRows, verdict) => {
  // The text is trimmed before it is compared, so " cats " is the term "cats". False needs an
  // answer to this very term from both lanes; with one missing, the verdict stays null.
  expect(judgeTerm(' cats ', { query, lanes, hasRows })).toBe(verdict);
});

/**
 * The app id comes from the title, so two rows with the same title are the same app even if their
 * ids differ.
 */
const row = (title: string, bucket: SearchRow['bucket'], starred = false): SearchRow => ({
  ...{ id: title, title, subtitle: '', appId: `app_${title}`, bucket, starred },
});
const nothing = { history: [], trending: [], recommend: [], samples: [] };

test('the tab shows what fits, or says which other one has it', () => {
  const favorites = [row('Timer', 'recent', true), row('Tea', 'recent'), row('Tips', 'created')];
  const look = (query: string, tab: SearchRow['bucket']) =>
    shownLists({ ...nothing, favorites, query, tab });
  expect(look('', 'recent').bucket).toHaveLength(2);
  // Timer lies in the recent bucket, yet the favorite tab finds it because it is starred.
  expect(look(' TIMER ', 'favorite').bucket).toMatchObject([{ title: 'Timer' }]);
  // Tips fits "t" in the tab itself, so no other tab is named, though Timer and Tea would fit too.
  expect(look('t', 'created').elsewhere).toBeNull();
  // "te" is not in Tips but in Tea, which makes one hit in the recent tab.
  expect(look('te', 'created').elsewhere).toEqual({ tab: 'recent', count: 1 });
});

test('samples stand in only where nothing is searched for; recommendations take their star from the store', () => {
  // Has the id rec:1 but the app id app_Tea, so its star can be found by the app id alone.
  const recommend = [{ ...row('Tea', 'favorite'), id: 'rec:1' }];
  const input = { ...nothing, recommend, samples: [row('Sample', 'favorite', true)] };
  const favorites = [row('Tea', 'favorite', true)];
  // A blank query counts as no search: the sample fills the empty tab. The recommendation has no
  // star, as the store is empty.
  const idle = shownLists({ ...input, favorites: [], query: ' ', tab: 'favorite' });
  expect([idle.bucket.length, idle.recommend[0]?.starred]).toEqual([1, false]);
  // With a word in the field the sample stays away, even though the created tab is empty.
  const found = shownLists({ ...input, favorites, query: 'tea', tab: 'created' });
  expect([found.bucket.length, found.recommend[0]?.starred]).toEqual([0, true]);
});

test('a search that could not be made is no search without results', () => {
  const lists = shownLists({
    ...{ ...nothing, favorites: [], query: 'cats', tab: 'favorite' },
    // What was searched for before is no result.
    history: ['cats'],
  });
  // The apps have always answered "cats" with nothing, so the other two lanes decide.
  const lanes = (works: object, mine: object) =>
    ({ apps: port('cats'), works: { all: [], ...works }, mine }) as unknown as SearchLanes;
  expect(findsNothing('cats', lanes(port('cats'), port('cats')), lists)).toBe('none');
  // The user's own lane has no answer, so it can't be said that there is nothing.
  expect(findsNothing('cats', lanes(port('cats'), port(null)), lists)).toBe('unread');
  // The term is too long to search for. So it is certain that nothing was found.
  expect(findsNothing('x'.repeat(129), lanes(port(null), port(null)), lists)).toBe('none');
  // A lane that is still loading leaves the question open, which gives null.
  expect(
    findsNothing('cats', lanes({ ...port(null), loading: true }, port('cats')), lists),
  ).toBeNull();
  // The work and the own publication share the id c1. It is left to the user's own lane and taken
  // out of the works.
  const own = { contentId: 'c1', title: 'Cats' };
  const twins = lanes({ ...port('cats', { id: 'c1' }), all: [{ id: 'c1' }] }, port('cats', own));
  expect(worksOfNoOtherLane(twins).hits).toEqual([]);
});

test('what is handed over replaces what stood there, and who signs out takes it along', async () => {
  const { result, rerender, unmount } = await renderHookInApp(useHandedSearch, {
    initialProps: false,
  });
  const wanted = () => [result.current.query, result.current.tab];
  // The store is opened first, and the hook hears of it by its argument afterwards.
  const open = async (...given: Parameters<typeof openSearch>) => {
    await act(async () => openSearch(...given));
    await pass(300);
    await rerender(true);
  };
  await open(' cats ', 'recent');
  expect(wanted()).toEqual(['cats', 'recent']);
  // When the search is open already, choosing a tab empties the field. Choosing nothing changes nothing.
  await open();
  expect(wanted()).toEqual(['cats', 'recent']);
  // An empty query together with a tab clears the field while the search is open.
  await open('', 'created');
  expect(wanted()).toEqual(['', 'created']);

  await open('dogs');
  await act(async () => closeOverlay());
  await rerender(false);
  clearStage();
  // A similar call as before, but made after closing: now "dogs" stays and just the tab changes.
  await open('', 'favorite');
  expect(wanted()).toEqual(['dogs', 'favorite']);
  // A guest who signs in keeps the query. The change from ana to ben below empties it, but leaves
  // the tab.
  await act(async () => signInAs('ana'));
  expect(wanted()).toEqual(['dogs', 'favorite']);
  await act(async () => signInAs('ben'));
  expect(wanted()).toEqual(['', 'favorite']);
  await unmount();
});
