/*
 * Shows one piece of a list in a bottom sheet, with steps to its neighbours by the footer or the
 * arrow keys. The outer component keeps a copy of the last piece; the inner one derives a single
 * view from it and hands that to the cover, the buttons and the modals. The verbs and the modals
 * share the state of useDetailActs. Visibility, closing and stepping belong to the port.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DiscoverContent } from '@/kernel/bff/discover/content-item';
import { useOwnPublication } from '@/kernel/creation/publish/use-publish-phases';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { SheetKeyClaim } from '@/kernel/keyboard/sheet-keys';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { AppSkeleton } from '@/kernel/ui/progress/app-skeleton';
import { AppStepRow } from '@/kernel/ui/progress/app-step-row';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { exploreDetailVerbs } from './actions/detail-verbs';
import { ExploreDetailActions } from './detail/detail-actions';
import { DetailCover } from './detail/detail-cover';
import { DetailLeadRow } from './detail/detail-lead-row';
import { ExploreDetailModals } from './detail/detail-modals';
import { detailView } from './detail/detail-view';
import { DetailPrimaryButton } from './detail/primary-button';
import { useDetailActs } from './detail/use-detail-acts';
import { useListedCover } from './detail/use-listed-cover';
import { useIsSaved } from './kept/use-is-saved';
import type { ExploreDetail } from './use-explore-detail';

/** The way from the sheet back to the list that the piece stood in. */
export interface ExploreDetailPort extends ExploreDetail {
  /**
   * The loaded part of the list, in its order. The piece in front is looked up here by id and may
   * be absent.
   */
  siblings: readonly ContentSeed[];
  /**
   * Relative to the piece in front: -1 for the one before, 1 for the one after.
   */
  step: (count: number) => void;
  /** The piece in front must leave the list. */
  drop: () => void;
  /** How many siblings can still be loaded; absent when there are none. */
  more?: number;
  /**
   * Called by the right arrow key when no loaded sibling follows.
   */
  onMore?: () => void;
}

/**
 * What is drawn, copied from the port in one go. Unlike the port's seed, this one cannot be null.
 */
interface Piece {
  seed: ContentSeed;
  content: DiscoverContent | null;
  loading: boolean;
}

/** One piece in front of the screen, and what can be made of it. */
export function ExploreDetailSheet({ port }: { port: ExploreDetailPort }) {
  const { seed, content, loading } = port;
  // Null only until the first seed arrives; nothing is mounted before that.
  const [shown, setShown] = useState<Piece | null>(null);
  // The piece stays drawn while the sheet slides out.
  const isNews = seed !== shown?.seed || content !== shown.content || loading !== shown.loading;
  // Setting state during render makes React render again at once, before the older piece reaches
  // the screen. The comparison is by identity, so it turns false once the copy is taken and the
  // repetition ends. A null seed takes no copy, which keeps the last piece.
  if (seed && isNews) setShown({ seed, content, loading });
  // The live port goes along with the copy: it tells whether the sheet is visible, and
  // useDetailActs compares its seed with the drawn piece when an answer comes late.
  return shown && <PieceSheet port={port} {...shown} />;
}

function PieceSheet({ port, seed, content, loading }: Piece & { port: ExploreDetailPort }) {
  const locale = useLocale();
  const copy = useTexts(EXPLORE_TEXTS).detail;
  const publishLane = useTexts(PUBLISH_TEXTS);
  const own = useOwnPublication(seed.id);
  const saved = useIsSaved(seed.id);
  // The phase of an own publication puts a chip before the others. As detailView keeps three, a
  // kind, a tag and a popularity would then lose the popularity.
  const view = detailView(seed, content, own?.phase ?? null, locale);
  // Before the answer there is no channel, so the "recommend" list is searched; afterwards it is
  // the piece's own channel, if it has one.
  const listedCover = useListedCover(seed.id, content?.channel);
  const acts = useDetailActs({ port, view, own });
  const { piece, channel, chips, body, author } = view;
  const { siblings, step, more, onMore, close } = port;
  // -1 if the piece is not among the siblings; the arrow keys are then left unclaimed.
  const place = siblings.findIndex(({ id }) => id === seed.id);

  function claimKey(key: string): boolean {
    const count = key === 'ArrowLeft' ? -1 : key === 'ArrowRight' ? 1 : 0;
    if (count === 0 || place < 0) return false;
    // At place 0 the left arrow looks up siblings[-1], finds nothing and is not claimed. At place
    // 19 of 20 the right arrow finds no siblings[20] and asks for more, if onMore is there.
    if (siblings[place + count]) step(count);
    else if (count === 1 && onMore) onMore();
    else return false;
    return true;
  }

  // Chips use their text as key, so their texts must differ; detailView already drops a tag that
  // repeats the kind. Blocking is offered only with an author, since there is otherwise nobody to
  // block.
  return (
    <AppBottomSheet
      visible={port.visible}
      tellsAtOnce
      title={piece.title}
      subtitle={view.subtitle}
      bodyKey={seed.id}
      onClose={close}
      footer={
        <AppStepRow
          index={place}
          total={siblings.length}
          onStep={step}
          prevLabel={copy.prevOne}
          nextLabel={copy.nextOne}
          position={copy.position}
          more={more}
          onMore={onMore}
          moreLabel={copy.stepMore}
        />
      }
    >
      <SheetKeyClaim claim={claimKey} />
      <View style={styles.body}>
        <DetailCover view={view} lateCover={listedCover} onEnlarge={acts.ask('picture')} />
        {chips.length > 0 && (
          <View style={styles.chips}>
            {chips.map((chip) => (
              <AppChip key={chip} label={chip} />
            ))}
          </View>
        )}
        <AppText tone="muted">{body}</AppText>
        {loading && <AppSkeleton />}
        <DetailPrimaryButton view={view} onClose={close} onEnlarge={acts.ask('picture')} />
        <DetailLeadRow view={view} content={content} onClose={close} />
        <ExploreDetailActions
          items={exploreDetailVerbs({
            piece,
            copy,
            publishLane,
            busy: acts.busy,
            saved,
            channel: channel?.label ?? '',
            goChannel: channel?.id ?? null,
            own,
            onBusy: acts.setBusy,
            onClose: close,
            onLeave: acts.onLeave,
            onAskReport: acts.ask('report'),
            onAskBlock: author ? acts.ask('block') : undefined,
            onAskWithdraw: acts.ask('withdraw'),
            onCheckMine: acts.check,
          })}
        />
      </View>
      <ExploreDetailModals view={view} acts={acts} />
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
