/*
 * Builds a card with a notice, and a script that makes each guarded button deaf to taps for 600 ms
 * after a click. The first click still does its work.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import { evolutionTexts, type FeatureBlock, featureCard, featureScript } from './feature-block';

/** Keeps a hasty second tap from the buttons that stand on the page now. */
export function buildValidationModule(locale?: string | null): FeatureBlock {
  const { validation } = evolutionTexts(locale);
  return {
    htmlSnippet: featureCard({
      id: 'validationSection',
      name: 'Smart Input Validation & Duplicate Guard',
      hue: '#10B981',
      body: `<div>🛡️ ${escapeXml(validation.desc)}</div>`,
    }),
    scriptSnippet: featureScript({}, SCRIPT),
  };
}

/**
 * Buttons whose id starts with "quick" or "ask" are passed over: `quickFillDemoBtn` stays free,
 * `calcHolidayBtn` is guarded.
 */
const SCRIPT = `
for (const button of document.querySelectorAll('button')) {
  if (/^(?:quick|ask)/.test(button.id)) continue;
  button.addEventListener('click', () => {
    button.style.pointerEvents = 'none';
    setTimeout(() => { button.style.pointerEvents = ''; }, 600);
  });
}
`;
