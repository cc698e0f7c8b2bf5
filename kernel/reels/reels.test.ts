/*
 * Checks that each page in the reels gives the pointer a tour to play, and which page an address
 * opens first.
 */
import { hasOwnBuiltinPage } from '@/kernel/builtin-apps/page-dispatcher';
import { planAutoTour } from '@/kernel/ghost/auto-tour';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { textsIn } from '@/kernel/i18n/texts';
import { demoPage } from './demo-page';
import { firstReel, reelRows } from './reel-rows';

const reels = reelRows(textsIn('en', BUILTIN_PAGES_TEXTS));

test.each(reels)('the page of $appId marks enough for the pointer', (reel) => {
  const { html } = demoPage(reel, 'en').source;
  const slots = Array.from(html.matchAll(/data-gt-slot="([^"]+)"/g), ([, slot = '']) => slot);
  expect(hasOwnBuiltinPage(reel.appId)).toBe(true);
  expect(planAutoTour({ appId: reel.appId, slots })).not.toBeNull();
});

// A known id wins over the index, even with spaces around it. An unknown id falls back to the
// index, where the first of several counts. Negative, fractional or too large places give 0.
test.each([
  [{}, 0],
  [{ index: '2' }, 2],
  [{ index: '2', id: ' app_water_tracker ' }, 1],
  [{ index: ['3', '4'], id: 'app_gone' }, 3],
  [{ index: '-1' }, 0],
  [{ index: '1.5' }, 0],
  [{ index: '99' }, 0],
])('an address with %j begins at place %i', (params, place) => {
  expect(firstReel(params, reels)).toBe(place);
});
