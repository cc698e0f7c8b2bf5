/*
 * Builds the tiles, case posters, progress steps and assistant seeds of the venture screen out of
 * one set of texts. The tables hold ids and key stems but no words, so another language needs no
 * change here. What a press does is passed in by the caller, and the seeds are all made by
 * `joinSeed`.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { VENTURE_TEXTS } from '@/kernel/i18n/english/venture';
import type { PosterItem } from '@/kernel/ui/shelves/app-poster-rail';
import type { TileItem } from '@/kernel/ui/shelves/app-tile-grid';

export type VentureTexts = TextsOf<typeof VENTURE_TEXTS>;

interface VentureActions {
  /** The text stands in the composer, unsent. */
  openAssistant: (seed: string) => void;
  openMarketIntel: () => void;
}

/**
 * The key is a stem: `opcSolo` reads `opcSoloTitle`, `opcSoloBody` and `opcSoloHint`. `as const`
 * keeps the stems literal, so the compiler can check that a new row has its three texts.
 */
const MODULES = [
  { id: 'opc-solo', icon: 'rocket', key: 'opcSolo' },
  { id: 'opc-coach', icon: 'robot', key: 'opcCoach' },
  { id: 'opc-plan', icon: 'doc', key: 'opcPlan' },
  { id: 'opc-fund', icon: 'chart', key: 'opcFund' },
  { id: 'opc-market', icon: 'news', key: 'opcMarket' },
  { id: 'opc-tools', icon: 'wrench', key: 'opcTools' },
] as const;

/**
 * Here a stem needs the endings `Title`, `Meta` and `Tag`.
 */
const CASES = [
  { id: 'case-solo-income', key: 'caseSolo' },
  { id: 'case-side-90', key: 'caseSide' },
  { id: 'case-first-order', key: 'caseOrder' },
  { id: 'case-mvp-week', key: 'caseMvp' },
] as const;

/** The tools of a founder. The assistant gets the words that the user sees. */
export function ventureOpcModules(
  texts: VentureTexts,
  { openAssistant, openMarketIntel }: VentureActions,
): TileItem[] {
  return MODULES.map(({ id, icon, key }) => {
    const title = texts[`${key}Title`];
    const body = texts[`${key}Body`];
    const hint = texts[`${key}Hint`];
    // The one tile that does not go to the assistant is picked by its id, so renaming that id
    // would change what it opens.
    const onPress =
      id === 'opc-market' ? openMarketIntel : () => openAssistant(joinSeed(title, body));
    return { id, title, body, hint, icon, onPress };
  });
}

export function ventureCases(
  texts: VentureTexts,
  openAssistant: VentureActions['openAssistant'],
): PosterItem[] {
  return CASES.map(({ id, key }) => {
    const title = texts[`${key}Title`];
    const meta = texts[`${key}Meta`];
    const onPress = () => openAssistant(joinSeed(title, meta, texts.opcCoachBody));
    return { id, title, meta, tag: texts[`${key}Tag`], onPress };
  });
}

/**
 * The order counts, as the screen marks the current step by its index.
 */
export function ventureProgressSteps(texts: VentureTexts): string[] {
  return [texts.stepIdea, texts.stepMvp, texts.stepGrowth, texts.stepFunding];
}

export function ventureProgressSeed(texts: VentureTexts): string {
  return joinSeed(texts.progressTitle, texts.progressMeta, texts.stepMvp, texts.ctaBody);
}

export function ventureCoachSeed({ ctaTitle, ctaBody }: VentureTexts): string {
  return joinSeed(ctaTitle, ctaBody);
}

/**
 * Blank parts leave no stray separator: " A ", "" and "B" give "A · B".
 */
function joinSeed(...parts: string[]): string {
  return parts
    .map((part) => part.trim())
    .filter(Boolean)
    .join(' · ');
}
