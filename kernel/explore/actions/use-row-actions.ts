/*
 * Holds the state behind the menu of a feed row: the chosen card, which sheet is open and whether
 * an action is running. openMenu has to come first, because the rows and the actions work on the
 * card it sets. That card stays set when a sheet closes, so the report sheet still knows what it
 * is about. Hide and block run straight from the menu, while report first swaps the menu for the
 * list of reasons.
 */
import { useState } from 'react';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import type { ExploreFeedCopy } from '@/kernel/explore/explore-copy';
import { isContentSaved } from '@/kernel/explore/kept/saved-content';
import type { ExploreReportReason } from '@/kernel/explore/report-reasons';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { textsNow } from '@/kernel/i18n/texts';
import { closeThenOpen } from '@/kernel/stage/stage';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { blockAuthor } from './block-author';
import { putAwayContent } from './put-away';
import { reportPiece } from './report-piece';

export interface RowMenuEntry {
  key: 'hide' | 'block' | 'report';
  icon: AppIconName;
  label: string;
  body: string;
  onPress: () => void;
}

interface ExploreRowActions {
  busy: boolean;
  menuOpen: boolean;
  reportOpen: boolean;
  rows: readonly RowMenuEntry[];
  openMenu: (card: ChannelCard) => void;
  closeMenu: () => void;
  closeReport: () => void;
  report: (reason: ExploreReportReason) => void;
}

/**
 * A single value for both sheets, so that they can't be open at the same time.
 */
type Surface = 'menu' | 'report' | null;

/**
 * What can be done with a row of the feed without opening it. The screen shows both sheets. `owned` has the user's own
 * publications.
 */
export function useExploreRowActions(
  words: ExploreFeedCopy,
  owned: ReadonlyMap<string, unknown>,
): ExploreRowActions {
  const [card, setCard] = useState<ChannelCard | null>(null);
  const [surface, setSurface] = useState<Surface>(null);
  const [busy, setBusy] = useState(false);
  // Clears the surface only if it is still the menu. A close that arrives late, when the report
  // sheet has already taken over, changes nothing.
  const closeMenu = () => setSurface((open) => (open === 'menu' ? null : open));

  async function run(action: (chosen: ChannelCard) => Promise<unknown>): Promise<void> {
    // Whichever sheet is open goes away before the action starts, so the outcome shows on the feed
    // itself.
    setSurface(null);
    if (!card) return;
    setBusy(true);
    await action(card);
    setBusy(false);
  }

  function menuRows({ id, author }: ChannelCard): RowMenuEntry[] {
    const hide: RowMenuEntry = {
      key: 'hide',
      icon: 'eyeSlash',
      label: words.rowHide,
      body: words.rowHideSub,
      onPress: () => void run(hideCard),
    };
    const block: RowMenuEntry = {
      key: 'block',
      icon: 'ban',
      label: words.rowBlock,
      body: words.rowBlockSub,
      // The default is for the type alone: menuRows offers this row only when the author has more
      // than blanks.
      onPress: () => void run(({ author = '' }) => blockAuthor(author)),
    };
    const report: RowMenuEntry = {
      key: 'report',
      icon: 'bell',
      label: words.rowReport,
      body: words.rowReportSub,
      onPress: () => closeThenOpen(closeMenu, () => setSurface('report')),
    };
    // Nobody means to block or report themselves.
    if (owned.has(id)) return [hide];
    // Nobody can be blocked who isn't known.
    return author?.trim() ? [hide, block, report] : [hide, report];
  }

  return {
    busy,
    menuOpen: surface === 'menu',
    reportOpen: surface === 'report',
    rows: card ? menuRows(card) : [],
    openMenu(chosen) {
      setCard(chosen);
      setSurface('menu');
    },
    closeMenu,
    closeReport: () => setSurface((open) => (open === 'report' ? null : open)),
    // reportPiece switches busy on and off itself, and run does the same around it. Both set the
    // same flag to the same values, so the overlap does no harm.
    report: (reason) => void run((chosen) => reportCard(chosen, reason, setBusy)),
  };
}

async function hideCard({ id, title, tag }: ChannelCard): Promise<void> {
  // A card doesn't tell whether it is saved, so the list is asked before the piece is put away.
  // The undo needs to know.
  const saved = await isContentSaved(id);
  const meta = tag.trim();
  await putAwayContent({ id, title, saved, ...(meta && { meta }) }, textsNow(EXPLORE_TEXTS).detail);
}

function reportCard(
  { id, title, tag, body }: ChannelCard,
  reason: ExploreReportReason,
  onBusy: (busy: boolean) => void,
): Promise<void> {
  // The piece needs all of its fields for the type, hence the empty hot. reportPiece reads only id
  // and title.
  const piece = { id, title, meta: tag.trim(), hot: '', detail: body.trim() };
  return reportPiece({ copy: textsNow(EXPLORE_TEXTS).detail, piece, reason, onBusy });
}
