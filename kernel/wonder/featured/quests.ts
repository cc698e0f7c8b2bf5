/*
 * Joins a fixed table of quests with their translated words, and turns a quest into the shape that
 * the spark pool works with. The table holds what no language changes, and its ids are also the
 * keys under which the texts are found.
 */
import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { palette } from '@/kernel/ui/theme/palette';
import { formatQuestPrompt } from '@/kernel/wonder/play/templates';

/** Something to try today. */
interface WonderQuest {
  id: string;
  badge: string;
  title: string;
  description: string;
  category: CreateCategory;
  accent: string;
}

/**
 * Each row is an id, a category and the name of a palette colour. The literal types kept by as
 * const let the compiler check the lookups in the texts and the palette.
 */
const QUESTS = [
  ['door', 'visual', 'cyan'],
  ['kettle', 'music', 'sky'],
  ['sock', 'video', 'violet'],
  ['bus', 'manga', 'mint'],
  ['moon', 'notes', 'violet'],
  ['plant', 'coding', 'mint'],
] as const;

/**
 * Keeps the order of the table. The row for door, for example, takes the palette's cyan and the
 * words under texts.door.
 */
export function getQuestItems(texts: TextsOf<typeof WONDER_TEXTS>['quests']): WonderQuest[] {
  return QUESTS.map(([id, category, accent]) => ({
    ...{ id, category, accent: palette[accent] },
    ...texts[id],
  }));
}

/** For the pool, while the platform has none. */
export function questSpark(
  quest: WonderQuest,
  texts: TextsOf<typeof WONDER_PLAY_TEXTS>,
): DynamicSpark {
  const { id, badge, title, description, category } = quest;
  return {
    ...{ id, title, category },
    kicker: badge,
    body: description,
    prompt: formatQuestPrompt(texts, title, description),
    icon: 'spark',
    tone: 'violet',
  };
}
