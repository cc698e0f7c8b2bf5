/*
 * Builds a card with two buttons that work on the page's own fields. Filling writes the sample
 * text and the current time into the first text field that isn't for numbers, and does nothing,
 * not even a toast, if there is none. Resetting empties what `textFields` finds: text, number and
 * textarea fields, but no checkboxes or selects.
 */
import {
  cardButton,
  cardHead,
  evolutionTexts,
  type FeatureBlock,
  featureCard,
  featureScript,
} from './feature-block';

/** Fills in a sample, and empties the page's fields. */
export function buildQuickActionsModule(locale?: string | null): FeatureBlock {
  const { actions } = evolutionTexts(locale);
  return {
    htmlSnippet: featureCard({
      id: 'quickActionsSection',
      name: 'Quick Actions & High-Frequency Presets',
      hue: '#F59E0B',
      body: `${cardHead(actions.title)}
<div class="evolved-row">
${cardButton('quickFillDemoBtn', actions.fillBtn)}
${cardButton('quickResetFormBtn', actions.resetBtn)}
</div>`,
    }),
    scriptSnippet: featureScript({ texts: actions }, SCRIPT),
  };
}

/** A field for numbers takes no words. */
const SCRIPT = `
onTap('quickFillDemoBtn', () => {
  const field = textFields().find(({ type }) => type !== 'number');
  if (!field) return;
  field.value = BLOCK.texts.samplePrefix + new Date().toLocaleTimeString();
  toast(BLOCK.texts.fillToast);
});
onTap('quickResetFormBtn', () => {
  for (const field of textFields()) field.value = '';
  toast(BLOCK.texts.resetToast);
});
`;
