import { assistantLineLanding, type LineLanding } from '@/kernel/assistant/lines/line-landings';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';

/** Tells that something is kept on this device only. */
export interface LandingMark {
  line: string;
  a11y: string;
}

type TurnLanding = 'whole' | 'part' | null;

type MarkTexts = TextsOf<typeof ASSISTANT_TEXTS>['marks'];

export function assistantLineLandingMark(
  texts: MarkTexts,
  landing: LineLanding,
): LandingMark | null {
  if (landing === 'device') return { line: texts.deviceMark, a11y: texts.deviceMarkA11y };
  if (landing === 'oversize') return { line: texts.oversizeMark, a11y: texts.oversizeMarkA11y };
  return null;
}

/** How much of a turn is stranded on the device. Lines that are still on their way do not count. */
export function turnLanding(ids: readonly string[]): TurnLanding {
  const settled = ids.map(assistantLineLanding).filter((landing) => landing !== 'pending');
  const stranded = settled.filter((landing) => landing !== 'kept');
  if (stranded.length === 0) return null;
  return stranded.length === settled.length ? 'whole' : 'part';
}

export function assistantTurnLandingMark(
  texts: MarkTexts,
  landing: TurnLanding,
): LandingMark | null {
  if (landing === 'whole') return { line: texts.turnMark, a11y: texts.turnMarkA11y };
  if (landing === 'part') return { line: texts.turnMarkPartial, a11y: texts.turnMarkPartialA11y };
  return null;
}
