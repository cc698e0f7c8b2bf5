/*
 * Joins the app sheet to the shelf behind it: one lane holds the opened app, the other tells what
 * comes next. The sheet's module is imported lazily, and once mounted the sheet stays, with a null
 * `app` while it is closed.
 */
import { useState } from 'react';
import type { MarketShelfLane } from '@/kernel/market/lanes/use-shelf-lane';
import type { ToggleStar } from '@/kernel/market/stars/use-star-echo';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import type { MarketAppSheetLane } from './use-app-sheet-lane';

const AppSheet = lazyScreen(
  async () => (await import('@/kernel/market/app-sheet/app-sheet')).MarketAppSheet,
  { hold: 'none' },
);

interface MarketShelfSheetProps {
  sheet: MarketAppSheetLane;
  shelf: MarketShelfLane;
  onBrowseFeatured: () => void;
  onStar: ToggleStar;
}

/**
 * The sheet with one app, from which the user steps on through the shelf. It is mounted when the first app is opened.
 */
export function MarketShelfSheet({
  sheet: { opened, setOpened, returnTo, runOpened },
  shelf: { queue, left, openNext },
  onBrowseFeatured,
  onStar,
}: MarketShelfSheetProps) {
  const [isNeeded, setIsNeeded] = useState(false);
  // Setting state while rendering makes React render again at once, and the check of `isNeeded`
  // ends that after one round. The flag is not taken back, so closing hands the sheet a null `app`
  // instead of removing it.
  if (opened && !isNeeded) setIsNeeded(true);
  if (!isNeeded) return null;
  return (
    <AppSheet
      app={opened}
      queue={queue}
      shelfLeft={left}
      onClose={() => setOpened(null)}
      onOpenApp={runOpened}
      onStep={setOpened}
      onReturn={returnTo}
      onMore={() => {
        // With no app open or none to follow, nothing is set, and the sheet stays on the app it
        // shows.
        const next = opened && openNext(opened.appId);
        if (next) setOpened(next);
      }}
      onBrowseFeatured={() => {
        setOpened(null);
        onBrowseFeatured();
      }}
      onToggleFavorite={onStar}
    />
  );
}
