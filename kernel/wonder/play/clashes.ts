/*
 * Turns an answer to a two-sided question into a spark. The texts hold the question and its sides
 * under one id, and the chosen side's words become the body and a part of the story prompt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { formatClashStoryPrompt } from './templates';

type ClashTexts = TextsOf<typeof WONDER_PLAY_TEXTS>['clashes'];
type ClashId = keyof ClashTexts;
export type ClashSide = 'a' | 'b';

/**
 * Also the order in which the questions are dealt; the tuple type promises at least one.
 */
export const CLASH_IDS: readonly [ClashId, ...ClashId[]] = [
  'boss',
  'journey',
  'story',
  'hours',
  'trip',
  'seat',
];

/** What comes of taking a side. */
export function clashSpark(
  play: TextsOf<typeof WONDER_PLAY_TEXTS>,
  clashes: ClashTexts,
  id: ClashId,
  side: ClashSide,
): WonderSpark {
  const { question, [side]: body } = clashes[id];
  // Question and side are both in the id, so clash-boss-a and clash-boss-b are two ideas.
  return {
    id: `clash-${id}-${side}`,
    lane: 'satchel',
    kicker: play.clash.kicker,
    title: question,
    body,
    prompt: formatClashStoryPrompt(play, question, body),
    icon: 'spark',
    tone: 'violet',
    category: 'notes',
    route: 'create',
  };
}
