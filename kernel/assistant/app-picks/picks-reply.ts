/*
 * Writes the picks as one markdown text, in which a tag after each entry stands for the card. The
 * summary and the lines about an app are cleared of such tags first, so the cards in the reply are
 * those added here, one per pick.
 */
import { appTag, withoutAppTags } from '@/kernel/assistant/im/app-tags';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import type { PersonalizedRecommendationResult } from './personalized-picks';
import type { PersonalizedRecommendation } from './score-app';

type Texts = typeof ASSISTANT_TEXTS.english.picks;

/** The picks as a reply of the assistant, each with a card that opens the app. */
export function formatRecommendationReply(
  { items, summary, profileDigest }: PersonalizedRecommendationResult,
  locale: LocaleCode = activeLocale(),
): string {
  const texts = textsIn(locale, ASSISTANT_TEXTS).picks;
  if (items.length === 0) return texts.empty;
  // Tags of bases that don't apply are false and drop out; if none is left, the tip gets no
  // brackets.
  const bases = [
    profileDigest.basedOnActiveApp && texts.tagActive,
    profileDigest.basedOnSearch && texts.tagSearch,
    profileDigest.basedOnRecents && texts.tagRecents,
  ].filter(Boolean);
  return [
    `### ${texts.header}`,
    withoutAppTags(summary),
    '',
    ...items.flatMap((pick, index) => describe(pick, index + 1, texts)),
    '---',
    texts.instantTip + (bases.length > 0 ? ` *(${bases.join(' / ')})*` : ''),
  ].join('\n');
}

function describe(
  { app, reason }: PersonalizedRecommendation,
  place: number,
  { basisLabel, featureLabel }: Texts,
): string[] {
  const labels = [app.kindLabel, app.domainLabel].filter(Boolean).join(' · ');
  // Without labels the heading would end in a space, which `trimEnd` removes.
  const lines = [
    `#### ${place}. **「${app.title}」** ${labels && `*(${labels})*`}`.trimEnd(),
    `- ${basisLabel}：${reason}`,
    ...(app.subtitle ? [`- ${featureLabel}：${app.subtitle}`] : []),
  ];
  // The order matters: the lines are cleared before the app's own tag joins them, or it would be
  // removed too.
  return [...lines.map(withoutAppTags), '', appTag(app), ''];
}
