/*
 * Builds a card that shows the wish as escaped text, with its line breaks kept by `pre-line`. The
 * script only logs the wish, cut to 30 and written as a script literal.
 */
import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import { getAppEvolverText } from '@/kernel/builtin-apps/evolution/evolver-texts';
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import { cutText } from '@/kernel/i18n/cut-text';
import { cardHead, type FeatureBlock, featureCard } from './feature-block';

/** For a wish that no ready-made feature answers: the page shows it. */
export function buildCustomModule(wish: string, locale: string): FeatureBlock {
  // No `id` here: each wish has its own block, so a page can hold several of these cards.
  return {
    htmlSnippet: featureCard({
      name: 'Custom Wish',
      hue: '#64748B',
      body: `${cardHead(getAppEvolverText('customTitle', locale))}
<div dir="auto" style="white-space:pre-line">${escapeXml(wish)}</div>`,
    }),
    scriptSnippet: `console.log(${scriptLiteral(cutText(wish, 30))});`,
  };
}
