/*
 * Supplies the list of things to play in steps of ten, using live rows when there are any and
 * otherwise rows built from the lab games in the current language. The same lab items serve
 * gameOf, which turns a row back into a game, so the fallback list and the game opened from it
 * share their words.
 */
import { useLiveRows } from '@/kernel/explore/use-live-rows';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { type WonderLabItem, wonderLabItems } from '@/kernel/wonder/lab/lab-items';
import { wonderLabSeed } from '@/kernel/wonder/lab/lab-seed';
import { getSparkCategoryMeta } from '@/kernel/wonder/sparks/category-look';
import { BOARD_APPS, type BoardAppRow, getBoardAppRows } from './app-rows';

const STEP = 10;

/** What there is to play with: what the server recommends, else the app's own games. */
export function useBoardApps() {
  const locale = useLocale();
  const texts = useTexts(WONDER_PLAY_TEXTS).lab;
  const { board } = useTexts(WONDER_PLAY_TEXTS);
  const { rows, reread } = useLiveRows(BOARD_APPS);
  const items = wonderLabItems(texts);
  const categoryOf = (id: string) =>
    getSparkCategoryMeta(wonderLabSeed(texts, id).category, locale).label;
  // The row is spread last, so a row with a category of its own keeps it, and the board's general
  // word fills in where that key is absent.
  const recommended = rows.map((row) => ({ category: board.category, ...row }));
  const shown = useShownRows(
    recommended.length > 0 ? recommended : getBoardAppRows(items, categoryOf),
    STEP,
  );

  /** The game of a row that is no micro-app. */
  function gameOf({ id, title, summary, icon, accent }: BoardAppRow): WonderLabItem {
    const known = items.find((item) => item.id === id);
    // A known id gives the full lab game; for others a game is made up from the row itself, with
    // summary as its body.
    return known ?? { id, title, body: summary, icon, accent, badge: 'hot', cta: board.play };
  }

  return { shown, reread, gameOf };
}
