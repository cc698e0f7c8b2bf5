/*
 * Draws the notes that tell where a line, or a whole turn of the history, has landed. Both
 * exported components read the shared landings through `useLandings`, have the answer turned into
 * words, and leave the drawing to `MarkText`.
 */
import { useSyncExternalStore } from 'react';
import type { AssistantHistoryRow } from '@/kernel/assistant/history/history-records';
import {
  assistantLineLanding,
  subscribeAssistantLineLandings,
} from '@/kernel/assistant/lines/line-landings';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppText } from '@/kernel/ui/text/app-text';
import {
  assistantLineLandingMark,
  assistantTurnLandingMark,
  type LandingMark,
  turnLanding,
} from './landing-marks';

export function AssistantLineLandingMark({ lineId }: { lineId: string }) {
  const texts = useTexts(ASSISTANT_TEXTS).marks;
  const landing = useLandings(() => assistantLineLanding(lineId));
  return <MarkText mark={assistantLineLandingMark(texts, landing)} />;
}

export function AssistantTurnLandingMark({ row }: { row: AssistantHistoryRow }) {
  const texts = useTexts(ASSISTANT_TEXTS).marks;
  // A row without a reply is judged by its one line.
  const ids = row.reply ? [row.line.id, row.reply.id] : [row.line.id];
  // `ids` is a new array on each render, but what is compared is the result: `whole`, `part` or
  // null.
  const landing = useLandings(() => turnLanding(ids));
  return <MarkText mark={assistantTurnLandingMark(texts, landing)} />;
}

/** Draws again only when this answer changes, however many lines land. */
function useLandings<T>(read: () => T): T {
  // React compares snapshots by identity, so `read` must not build a new object at each call, or
  // the component would render without end.
  return useSyncExternalStore(subscribeAssistantLineLandings, read);
}

function MarkText({ mark }: { mark: LandingMark | null }) {
  if (!mark) return null;
  return (
    <AppText accessible accessibilityLabel={mark.a11y} size="caption" tone="muted">
      {mark.line}
    </AppText>
  );
}
