/*
 * Shows the Explore pieces that the user saved and those they hid, as two sections that page
 * separately. Its parent hands over lists that are already sorted and searched. A saved piece
 * opens in the detail sheet, where usePieceSteps walks through the rows shown so far and can ask
 * for more. A hidden piece has no detail here: pressing its row brings it back. Removing or
 * restoring changes the stored records, and the sections follow when new rows come in.
 */
import { StyleSheet, View } from 'react-native';
import { unsaveContent } from '@/kernel/explore/actions/save-piece';
import { ExploreDetailSheet } from '@/kernel/explore/explore-detail-sheet';
import type { SavedContent } from '@/kernel/explore/kept/saved-content';
import { usePieceSteps } from '@/kernel/explore/use-piece-steps';
import { KeptRow } from '@/kernel/favorites/kept-row';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { withoutNone } from '@/kernel/net/fields';
import { hapticLight } from '@/kernel/platform/haptics';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { MarkButton } from '@/kernel/ui/buttons/mark-button';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { space } from '@/kernel/ui/theme/tokens';
import { resolveWorkVisual } from '@/kernel/ui/visuals/work-visual';
import { restoreAllHidden, restoreHiddenItem } from './restore-hidden';
import { countPieces, type KeptPieces } from './use-kept-pieces';

interface KernelFavoriteDiscoverProps {
  /** What there is for the words that are searched for. */
  pieces: KeptPieces;
  /** Names the lists: others begin with their first rows. */
  listKey: string;
}

const STEP = 8;

/** What the user keeps of Explore, and what they have put away there. */
export function KernelFavoriteDiscover({ pieces, listKey }: KernelFavoriteDiscoverProps) {
  // Counted after the search, so a term without matches also takes the sections out of the layout.
  const isEmpty = countPieces(pieces) === 0;
  return (
    // This stays mounted when it is empty: a sheet may still be open for the work that was just removed.
    <View style={[styles.sections, isEmpty && styles.empty]}>
      <SavedPieces rows={pieces.saved} listKey={listKey} />
      <HiddenPieces rows={pieces.hidden} listKey={listKey} />
    </View>
  );
}

/**
 * The icon and its color are worked out from the record's own fields.
 */
function PieceIcon({ id, title, meta }: SavedContent) {
  const { icon, color } = resolveWorkVisual({ id, title, meta });
  return <IconDisc square side={40} icon={icon} tint={color} />;
}

interface PiecesProps<Row> {
  rows: readonly Row[];
  listKey: string;
}

function SavedPieces({ rows, listKey }: PiecesProps<SavedContent>) {
  const copy = useTexts(EXPLORE_TEXTS).detail;
  const { more, fold } = useTexts(SEARCH_TEXTS);
  // A changed listKey, from another tab or search, starts the rows over.
  const shown = useShownRows(rows, STEP, listKey);
  const steps = usePieceSteps();

  function open(piece: SavedContent) {
    hapticLight();
    // The sheet gets the rows on the screen as its list, and left tells how many wait behind them:
    // with 20 saved and 8 shown, that is 12.
    steps.open(seedOf(piece), shown.rows.map(seedOf), {
      left: shown.left,
      expand() {
        // Growing here lengthens the section below the sheet too, so both show the same rows.
        // grow() returns the whole longer list: if that is 16 of 20, then 4 are left.
        const grown = shown.grow();
        return { queue: grown.map(seedOf), left: rows.length - grown.length };
      },
    });
  }

  // Only the section depends on the rows. The sheet takes its piece from steps, so unsaving the
  // last row removes the section and leaves the piece in front.
  return (
    <>
      {rows.length > 0 && (
        <AppSection flush title={copy.savedTitle}>
          {shown.rows.map((piece) => (
            <KeptRow
              key={piece.id}
              picture={<PieceIcon {...piece} />}
              title={piece.title}
              line={piece.meta ?? copy.eyebrow}
              onOpen={() => open(piece)}
              action={
                <MarkButton
                  icon="star"
                  on
                  label={copy.saved}
                  onPress={() => void unsaveContent(piece, copy)}
                />
              }
            />
          ))}
          <MoreRows of={shown} more={more} fold={fold} />
        </AppSection>
      )}
      <ExploreDetailSheet port={steps.port} />
    </>
  );
}

function HiddenPieces({ rows, listKey }: PiecesProps<KeptPieces['hidden'][number]>) {
  const copy = useTexts(EXPLORE_TEXTS).detail;
  const { more, fold } = useTexts(SEARCH_TEXTS);
  const shown = useShownRows(rows, STEP, listKey);
  // This section has no sheet to keep alive, so it can vanish altogether. The return has to stay
  // below the hooks.
  if (rows.length === 0) return null;
  // With a single row this is false, which spreads to nothing: the row's own button already does
  // the same.
  const all = rows.length > 1 && {
    moreLabel: interpolate(copy.restoreAll, { count: rows.length }),
    onMore: () => {
      hapticLight();
      // Takes all the rows, not only those shown: with 12 hidden and 8 on the screen, 12 are
      // restored, as the label says. During a search these are just the matches.
      void restoreAllHidden(rows, copy);
    },
  };
  return (
    <AppSection flush title={copy.hiddenTitle} {...all}>
      {shown.rows.map(({ id, title }) => (
        <KeptRow
          key={id}
          picture={<IconDisc square side={40} icon="eyeSlash" />}
          title={title ?? copy.untitled}
          line={copy.restore}
          onOpen={() => {
            // The row and its button do the same thing; the row adds the haptic tap itself.
            hapticLight();
            void restoreHiddenItem(id, copy);
          }}
          action={
            <MarkButton
              icon="undo"
              label={copy.restore}
              onPress={() => void restoreHiddenItem(id, copy)}
            />
          }
        />
      ))}
      <MoreRows of={shown} more={more} fold={fold} />
    </AppSection>
  );
}

/**
 * Leaves savedAt behind, which the detail sheet has no use for. The pressed piece and its siblings
 * go through here alike, so their ids agree when the steps look for the front one.
 */
function seedOf({ id, title, meta, hot }: SavedContent): ContentSeed {
  return withoutNone({ id, title, meta, hot });
}

const styles = StyleSheet.create({
  sections: { gap: space.lg },
  // Out of the layout, so that no gap is left for it.
  empty: { position: 'absolute' },
});
