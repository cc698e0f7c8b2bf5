/*
 * Drives the content overlay through the real store and reads the result from the port that the
 * host hands to its sheet. The sheet is mocked to draw nothing, so stepping, dropping and loading
 * more are called on the port directly.
 */
import { act, render } from '@testing-library/react-native';
import type { ExploreDetailPort } from '@/kernel/explore/explore-detail-sheet';
import { clearStage } from '@/kernel/stage/stage';
import {
  closeOverlay,
  currentContentReading,
  currentOverlay,
  openContent,
} from '@/kernel/surfaces/overlay/overlay-store';
import { OverlayContentHost } from './content-host';

/**
 * Holds the port of the latest render. Jest lets a mock factory reach an outer variable only when
 * its name begins with "mock".
 */
const mockSheet = { port: {} as ExploreDetailPort };
jest.mock('@/kernel/explore/explore-detail-sheet', () => ({
  ExploreDetailSheet: ({ port }: { port: ExploreDetailPort }) => {
    mockSheet.port = port;
    return null;
  },
}));

const piece = (id: string) => ({ id, title: id });
const list = ['a', 'b', 'c'].map(piece);
const front = () => mockSheet.port.seed?.id ?? null;
const use = (action: () => void) =>
  act(async () => {
    action();
    // The stage may keep a newcomer waiting for a moment.
    jest.advanceTimersByTime(40);
  });

// The store and the stage outlive a single test, so both are emptied before the host mounts.
beforeEach(async () => {
  closeOverlay();
  clearStage();
  await render(<OverlayContentHost />);
});

test('steps stop at the ends, and a dropped piece gives way to its neighbour', async () => {
  await use(() => openContent(piece('b'), list));
  await use(() => mockSheet.port.step(1));
  await use(() => mockSheet.port.step(1));
  expect([front(), currentContentReading()?.id]).toEqual(['c', 'c']);
  await use(() => mockSheet.port.drop());
  expect(front()).toBe('b');
  await use(() => mockSheet.port.drop());
  // Dropping c showed b, the next drop shows a, and this one leaves nothing, which closes the
  // overlay too.
  await use(() => mockSheet.port.drop());
  expect([front(), currentOverlay()]).toEqual([null, null]);
});

test('a loaded page shows its first piece, and brings back nothing that was dropped', async () => {
  const expand = () => ({ queue: [...list, piece('d')], left: 0 });
  await use(() => openContent(piece('c'), list, { left: 1, expand }));
  await use(() => mockSheet.port.drop());
  expect([front(), mockSheet.port.more]).toEqual(['b', 1]);
  await use(() => mockSheet.port.onMore?.());
  // The loaded queue is a, b, c, d. As c was dropped it stays out, and d, the first new piece,
  // comes to the front.
  expect([front(), mockSheet.port.more]).toEqual(['d', undefined]);
  expect(mockSheet.port.siblings.map(({ id }) => id)).toEqual(['a', 'b', 'd']);

  await use(() => openContent(piece('a')));
  expect([front(), mockSheet.port.siblings.length]).toEqual(['a', 0]);
});
