/*
 * Lists ready-made goals, each tied to a kind of plan. The rows hold text keys instead of words,
 * so whoever draws them looks the words up in the user's language.
 */
import type { OrchKind } from '@/kernel/bff/orch/orch-model';
import type { LAB_TEXTS } from '@/kernel/i18n/english/lab';

/**
 * Taken from the English steps texts, so a key that does not exist there, or has the wrong ending
 * for its field, fails to compile.
 */
type TextKey = keyof (typeof LAB_TEXTS)['english']['steps'];

/** A goal to begin with, and the kind of plan that fits it. */
export interface OfficialPreset {
  id: string;
  kindId: OrchKind;
  titleKey: Extract<TextKey, `${string}Title`>;
  tagKey: Extract<TextKey, `${string}Tag`>;
  goalKey: Extract<TextKey, `${string}Goal`>;
  /** As its card says it. */
  stepCount: number;
}

/**
 * The three keys of a row share a stem: tplRag gives tplRagTitle, tplRagTag and tplRagGoal. Mixed
 * stems would still compile.
 */
export const OFFICIAL_PLAYBOOK_PRESETS: readonly OfficialPreset[] = [
  {
    id: 'tpl_hybrid_rag_qa',
    kindId: 'research',
    titleKey: 'tplRagTitle',
    tagKey: 'tplRagTag',
    goalKey: 'tplRagGoal',
    stepCount: 5,
  },
  {
    id: 'tpl_microapp_daraz',
    kindId: 'app',
    titleKey: 'tplMicroappTitle',
    tagKey: 'tplMicroappTag',
    goalKey: 'tplMicroappGoal',
    stepCount: 5,
  },
  {
    id: 'tpl_multiagent_crew',
    kindId: 'coding',
    titleKey: 'tplCrewTitle',
    tagKey: 'tplCrewTag',
    goalKey: 'tplCrewGoal',
    stepCount: 5,
  },
  {
    id: 'tpl_resilient_speculative',
    kindId: 'general',
    titleKey: 'tplResilienceTitle',
    tagKey: 'tplResilienceTag',
    goalKey: 'tplResilienceGoal',
    stepCount: 4,
  },
];
