/*
 * Drives the overlay store through the stage and records its broadcasts in one shared array, so
 * that the tests check their order as well as the state left behind. An overlay that finds the
 * stage empty shows at once; one that pushes another out shows only after the timers have moved
 * on, for which 240 ms is enough here.
 */
import { clearStage, stageIsFree, takeStage } from '@/kernel/stage/stage';
import { currentAssistantContext } from './assistant-context';
import * as store from './overlay-store';

const heard: unknown[] = [];
store.subscribeOverlay((kind) => heard.push(kind));
store.subscribeOverlayArrival((kind) => heard.push(`${kind} again`));
/**
 * Kept apart from the two above because a send listener changes the store's path: with one
 * listening, an open assistant gets the text by broadcast, otherwise as its seed.
 */
const hearSends = () => store.subscribeAssistantSend((text) => heard.push(`send ${text}`));

const piece = (id: string) => ({ id, title: id });
const pieces = (count: number) => Array.from({ length: count }, (_, at) => piece(`p${at}`));
const idsOf = (queue: readonly { id: string }[]) => queue.map(({ id }) => id);

beforeEach(() => {
  store.closeOverlay();
  takeStage('before', () => {});
  clearStage();
  jest.advanceTimersByTime(1000);
  // Comes last, since closing the overlay emits null to the listeners, and empties the array in
  // place because they push into this very one.
  heard.length = 0;
});

test('a text reaches the assistant once: as its seed when it opens, by the broadcast when it is open', () => {
  const stopHearing = hearSends();
  store.openSearch('cats');
  store.openAssistant('hello', { send: true });
  expect(store.currentOverlay()).toBeNull();
  jest.advanceTimersByTime(240);
  expect(heard).toEqual(['search', null, 'assistant']);
  expect([store.takeAssistantSeed(), store.takeAssistantSend()]).toEqual(['hello', true]);
  expect([store.takeAssistantSeed(), store.takeAssistantSend()]).toEqual(['', false]);

  heard.length = 0;
  const end = store.subscribeOverlayArrival(() => {
    heard.push(`took "${store.takeAssistantSeed()}"`);
  });
  // Trimmed to "more" and broadcast, with the seed emptied first, so the arrival listener takes
  // nothing. The blank text after it is dropped.
  store.sendOpen(' more ');
  store.sendOpen('  ');
  expect(heard).toEqual(['assistant', 'assistant again', 'took ""', 'send more']);
  store.openAssistant('a draft');
  expect(heard.at(-1)).toBe('took "a draft"');
  end();
  stopHearing();
});

test('what is to be sent waits for an assistant that is open but not drawn yet', () => {
  store.openAssistant('a draft');
  // Nothing listens for sends here, so texts go into the seed. The draft was not to be sent and is
  // replaced; "for two" then joins the waiting text on a new line.
  store.sendOpen('book a table');
  store.sendOpen('for two');
  expect([store.takeAssistantSeed(), store.takeAssistantSend()]).toEqual([
    'book a table\nfor two',
    true,
  ]);
  // The send flag has been taken, so nothing is waiting and this text stands alone.
  store.sendOpen('at eight');
  expect(store.takeAssistantSeed()).toBe('at eight');
});

test('search opened again hands over anew', () => {
  store.openSearch();
  store.openSearch('cats', 'recent');
  expect(heard).toEqual(['search', 'search', 'search again']);
  expect([store.takeSearchQuery(), store.takeSearchTab()]).toEqual(['cats', 'recent']);
});

test('an overlay closed before its turn never shows', () => {
  takeStage('chrome', () => {});
  store.openContent(piece('a'));
  store.closeOverlay();
  jest.advanceTimersByTime(1000);
  expect(heard).toEqual([null]);
  expect(stageIsFree()).toBe(true);
});

test('what one overlay was handed goes with it, but the page that the assistant knows stays', () => {
  const context = { title: 'Trip' };
  store.openAssistant('', { context });
  store.openContent(piece('p1'), pieces(3), { left: 2, expand: () => ({ queue: [], left: 0 }) });
  jest.advanceTimersByTime(240);
  expect(store.currentContentReading()).toMatchObject({ id: 'p1' });
  // Search takes the stage, which empties the content hand-over at once, before search itself
  // shows.
  store.openSearch();
  expect([store.currentContentSeed(), store.currentContentMore()]).toEqual([null, null]);
  expect(store.currentContentQueue()).toEqual([]);
  expect(currentAssistantContext()).toBe(context);
  store.closeOverlay();
  expect(currentAssistantContext()).toBeNull();
});

test('neighbours that are found before the piece has its place are kept for it', () => {
  store.openSearch('cats');
  store.openContent(piece('p0'));
  // The id matches the opened seed, which is enough: the queue is stored, though not broadcast
  // while content isn't in front.
  store.handContentQueue('p0', pieces(2));
  jest.advanceTimersByTime(240);
  expect(store.currentOverlay()).toBe('content');
  expect(idsOf(store.currentContentQueue())).toEqual(['p0', 'p1']);
});

test('a piece is kept trimmed, with a cover that is safe to load', () => {
  store.openContent({ id: 'a', title: ' ' });
  expect(store.currentContentSeed()).toBeNull();
  const cover = 'https://cdn.example/a.png';
  store.openContent({ id: ' a ', title: ' A ', meta: ' ', hot: '9k', cover });
  expect(store.currentContentSeed()).toEqual({ id: 'a', title: 'A', hot: '9k', cover });
  store.openContent({ id: 'a', title: 'A', cover: 'javascript:alert(1)' });
  expect(store.currentContentSeed()).toEqual({ id: 'a', title: 'A' });
});

test('the queue holds the piece itself, sixty others at most, and none where there is no step', () => {
  const more = { left: 5, expand: () => ({ queue: [], left: 0 }) };
  // Reading stops after p59, and the seed, not being among those, goes in front: 1 + 60 = 61.
  store.openContent(piece('seed'), pieces(70));
  expect(idsOf(store.currentContentQueue())).toHaveLength(61);
  expect(store.currentContentQueue()[0]).toEqual(piece('seed'));
  // The duplicate collapses into one piece, and with nothing more to load there is nowhere to
  // step.
  store.openContent(piece('p0'), [piece('p0'), piece('p0')]);
  expect(store.currentContentQueue()).toEqual([]);
  store.openContent(piece('p0'), [piece('p0')], more);
  expect(idsOf(store.currentContentQueue())).toEqual(['p0']);
  // An empty list gives no queue even when more pieces are left.
  store.openContent(piece('p0'), [], more);
  expect(store.currentContentQueue()).toEqual([]);

  store.handContentQueue('other', pieces(3));
  expect(store.currentContentQueue()).toEqual([]);
  store.handContentQueue('p0', pieces(3));
  expect(idsOf(store.currentContentQueue())).toEqual(['p0', 'p1', 'p2']);
});
