import { getActiveRunApp } from '@/kernel/apps/active-run-context';
import {
  extractRecommendationProfile,
  formatRecommendationReply,
  getPersonalizedRecommendations,
} from '@/kernel/assistant/app-picks';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { holdsWord } from '@/kernel/i18n/holds-word';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { appNameIn, memoItemIn } from './prompt-parts';
import { asksForApps, routePrompt } from './route-prompt';
import { buildShowcaseRecommendation } from './showcase-recommendation';
import { formatCustomizationAdvice } from './texts/customization-advice';
import { formatFeaturesGuide } from './texts/features-guide';
import { formatMemoReply } from './texts/memo-reply';
import { formatWaterReply } from './texts/water-reply';
import { formatWorkflowAdvice } from './texts/workflow-advice';

/** As `generateShowcaseReply`, but whoever asks for apps gets those that suit them. */
export async function generateShowcaseReplyAsync(
  prompt: string,
  locale: LocaleCode = activeLocale(),
): Promise<string | null> {
  if (asksForApps(prompt)) {
    try {
      const profile = await extractRecommendationProfile(locale);
      const picks = await getPersonalizedRecommendations({ prompt: prompt.trim() }, profile);
      return formatRecommendationReply(picks, locale);
    } catch {
      // The recommendations for this user could not be made, so use the general ones below.
    }
  }
  return generateShowcaseReply(prompt, locale);
}

/** An answer that the device gives by itself, from the words of the request. Null where it has none. */
export function generateShowcaseReply(
  text: string,
  locale: LocaleCode = activeLocale(),
): string | null {
  const prompt = text.trim();
  // Without an app there is nothing to say about one.
  const app = appNameIn(prompt, locale) ?? getActiveRunApp()?.title;
  switch (routePrompt(prompt, locale)) {
    case 'memo':
      return formatMemoReply(memoItemIn(prompt, locale), locale);
    case 'water':
      return holdsWord(prompt, ['500', '500ml', '大杯', '满满'])
        ? formatWaterReply('500ml', 2, locale)
        : formatWaterReply('200ml', 0, locale);
    case 'recommend':
      return buildShowcaseRecommendation(prompt, locale);
    case 'guide':
      return app ? formatFeaturesGuide(app, locale) : null;
    case 'workflow':
      return app ? formatWorkflowAdvice(app, locale) : null;
    case 'customize': {
      const isHoliday = holdsWord(prompt, ['国庆', '假期', '天数', 'holiday', 'vacation']);
      return app ? formatCustomizationAdvice(app, isHoliday, locale) : null;
    }
    // Only the platform improves an app, or knows about everything else.
    case 'refine':
    case 'general':
      return null;
  }
}
