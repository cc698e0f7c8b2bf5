/*
 * Presses every card and case once with mock handlers, then checks what words reached the
 * assistant.
 */
import { VENTURE_TEXTS } from '@/kernel/i18n/english/venture';
import { ventureCases, ventureOpcModules } from './venture-content';

test('the assistant gets the words of what was pressed, and of market news none', () => {
  const openAssistant = jest.fn();
  const openMarketIntel = jest.fn();
  // The blank plan body shows that a seed drops empty parts: that one is the bare title "Business
  // plan".
  const texts = { ...VENTURE_TEXTS.english, opcPlanBody: ' ', opcCoachBody: 'Next move' };
  for (const { onPress } of [
    ...ventureOpcModules(texts, { openAssistant, openMarketIntel }),
    ...ventureCases(texts, openAssistant),
  ]) {
    onPress?.();
  }
  expect(openMarketIntel).toHaveBeenCalledTimes(1);
  const seeds = openAssistant.mock.calls.map(([seed]) => seed);
  // Nine, because the market news press goes to its own handler.
  expect(seeds).toHaveLength(9);
  expect(seeds).toContain('Business plan');
  expect(seeds).toContain('MVP in one week · Low-cost validation playbook · Next move');
});
