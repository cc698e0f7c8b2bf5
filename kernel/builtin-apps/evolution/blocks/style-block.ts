/*
 * Builds a card that announces the new look, and puts the theme's style element in front of it. A
 * style element applies to the whole document wherever it stands, so the theme reaches the page's
 * own elements.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import { cardHead, evolutionTexts, type FeatureBlock, featureCard } from './feature-block';

/** Softens the cards and buttons of the whole page, those of the other blocks too. */
export function buildStyleEnhanceModule(locale?: string | null): FeatureBlock {
  const { style } = evolutionTexts(locale);
  const card = featureCard({
    id: 'styleEvolutionSection',
    name: 'Modern Aesthetics Enhancement',
    hue: '#8B5CF6',
    body: `${cardHead(style.title, style.badge)}
<div>${escapeXml(style.subtitle)}</div>`,
  });
  return {
    htmlSnippet: `<style id="evolvedModernTheme">${THEME}</style>\n${card}`,
    scriptSnippet: 'console.log("[VOKT Engine] Modern adaptive aesthetics activated");',
  };
}

/**
 * `!important` lets these rules win over ordinary inline styles. The last selector finds cards
 * that are rounded by an inline style.
 */
const THEME = `
.card, .evolved, div[style*="border-radius"] {
  -webkit-backdrop-filter: blur(12px) !important; backdrop-filter: blur(12px) !important;
  transition: transform 0.2s cubic-bezier(0.2, 0, 0, 1), box-shadow 0.2s ease !important;
}
button:active { transform: scale(0.97) !important; }
`;
