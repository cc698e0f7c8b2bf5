/*
 * Holds the layers that can lie over the detail sheet: the report reasons, two confirmations and
 * the full-size picture. All of them stay mounted, and the single question value from
 * useDetailActs decides which one is visible, so no two can show at once. Cancelling clears that
 * value, and the confirmed acts clear it themselves before they start.
 */
import { withdrawBodyFor } from '@/kernel/creation/publish/publish-words';
import { ExploreReportSheet } from '@/kernel/explore/actions/report-sheet';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { ImagePreviewModal } from '@/kernel/ui/modals/image-preview-modal';
import type { DetailView } from './detail-view';
import type { useDetailActs } from './use-detail-acts';

interface ExploreDetailModalsProps {
  view: DetailView;
  /**
   * Taken from the hook's return type, so a renamed or changed act shows up here as a type error.
   */
  acts: ReturnType<typeof useDetailActs>;
}

/** What the sheet asks before it acts, and the picture in its full size. */
export function ExploreDetailModals({ view, acts }: ExploreDetailModalsProps) {
  const publish = useTexts(PUBLISH_TEXTS);
  const moderation = useTexts(MODERATION_TEXTS);
  // The block question is offered only when there is an author, and the act stops without one. The
  // title is the fallback that gives the question a name to show in any case.
  const { piece, body, cover, author } = view;
  const { question, closeQuestion } = acts;
  return (
    <>
      <ExploreReportSheet
        visible={question === 'report'}
        busy={acts.busy}
        onClose={closeQuestion}
        onPick={acts.report}
      />
      <AppConfirm
        visible={question === 'withdraw'}
        tone="danger"
        title={publish.withdrawTitle}
        body={withdrawBodyFor(publish, piece.title)}
        confirmLabel={publish.withdraw}
        onConfirm={acts.withdraw}
        onClose={closeQuestion}
      />
      <AppConfirm
        visible={question === 'block'}
        tone="danger"
        title={moderation.blockConfirmTitle}
        body={moderation.blockConfirmBody(nameInText(author ?? piece.title))}
        confirmLabel={moderation.blockConfirmAction}
        onConfirm={() => void acts.block()}
        onClose={closeQuestion}
      />
      <ImagePreviewModal
        visible={question === 'picture'}
        title={piece.title}
        imageUrl={cover}
        caption={body}
        onClose={closeQuestion}
      />
    </>
  );
}
