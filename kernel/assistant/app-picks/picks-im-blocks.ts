/*
 * Turns a finished result into one markdown block with heading and summary, then a card for each
 * pick in the same order; without picks, the text block stands alone.
 */
import type { ImBlock } from '@/kernel/assistant/im/im-payload';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import type { PersonalizedRecommendationResult } from './personalized-picks';

/** The picks for a message that is made of blocks. */
export function buildRecommendationImBlocks(
  { items, summary }: PersonalizedRecommendationResult,
  locale: LocaleCode = activeLocale(),
): ImBlock[] {
  const { header } = textsIn(locale, ASSISTANT_TEXTS).picks;
  return [
    { type: 'text', markdown: `### ${header}\n${summary}\n` },
    ...items.map(({ app, reason }): ImBlock => {
      // The card has the reason in its title, as in "Timer · Featured".
      return { type: 'miniapp', title: `${app.title} · ${reason}`, appId: app.appId };
    }),
  ];
}
