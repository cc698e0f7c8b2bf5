/*
 * Keeps the state behind the sheet's actions: which question lies over it, and whether an act is
 * running. Acts that answer a question clear it first and then stop if another one is busy.
 * Results that come later reach the owner through unlessAway, which reads the port of that moment.
 */
import { useState } from 'react';
import type { ReceiptPhase } from '@/kernel/creation/publish/publish-receipts';
import { blockAuthor } from '@/kernel/explore/actions/block-author';
import { checkOwnPiece, withdrawOwnPiece } from '@/kernel/explore/actions/own-piece';
import { reportPiece } from '@/kernel/explore/actions/report-piece';
import type { ExploreReportReason } from '@/kernel/explore/report-reasons';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { useLatest } from '@/kernel/ui/state/use-latest';
import type { DetailView } from './detail-view';

/** What lies over the sheet. */
type DetailQuestion = 'report' | 'block' | 'withdraw' | 'picture';

/** Who shows the piece, as it is now. */
interface Owner {
  /**
   * Null when no piece is in front; a late answer then does nothing.
   */
  seed: ContentSeed | null;
  drop: () => void;
  close: () => void;
}

interface Acts {
  port: Owner;
  view: DetailView;
  /**
   * Null when the user has no publication of this piece; check and withdraw then start nothing.
   */
  own: { jobId: string; phase: ReceiptPhase } | null;
}

/** What changes the fate of a piece: one thing at a time. */
export function useDetailActs({ port, view: { piece, author }, own }: Acts) {
  const copy = useTexts(EXPLORE_TEXTS).detail;
  const publishLane = useTexts(PUBLISH_TEXTS);
  const [question, setQuestion] = useState<DetailQuestion | null>(null);
  const [busy, setBusy] = useState(false);
  const latest = useLatest(port);

  /** The user may have moved on to another work before an answer comes. That one must stay open. */
  const unlessAway = (act: (now: Owner) => void) => () => {
    // piece.id dates from the render that began the act. Begun on "a" with "b" now in front, the
    // ids differ and "b" is left alone.
    const now = latest();
    if (now.seed?.id === piece.id) act(now);
  };
  const onLeave = unlessAway((now) => now.drop());
  const ownPiece = own && { jobId: own.jobId, publishLane, onBusy: setBusy, onLeave };

  return {
    busy,
    setBusy,
    question,
    // Returns a handler, so that it can be passed directly as a press callback.
    ask: (next: DetailQuestion) => () => setQuestion(next),
    closeQuestion: () => setQuestion(null),
    onLeave,
    check() {
      if (ownPiece && !busy) void checkOwnPiece(ownPiece);
    },
    withdraw() {
      setQuestion(null);
      if (ownPiece && !busy) void withdrawOwnPiece({ ...ownPiece, piece });
    },
    async block(): Promise<void> {
      setQuestion(null);
      if (busy || !author) return;
      setBusy(true);
      // The piece leaves the list only if blockAuthor answers with success; otherwise it stays in
      // front.
      if (await blockAuthor(author)) onLeave();
      setBusy(false);
    },
    report(reason: ExploreReportReason) {
      setQuestion(null);
      if (busy) return;
      // A report that went through closes the sheet, whereas blocking drops the piece from the
      // list.
      const onReportSuccess = unlessAway((now) => now.close());
      void reportPiece({ copy, piece, reason, onBusy: setBusy, onReportSuccess });
    },
  };
}
