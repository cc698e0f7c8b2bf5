/*
 * Checks the pure helpers directly and the theme and feature providers through a hook drawn inside
 * two nested ones. The nesting is the point: each inner provider must keep whatever it does not
 * name.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { accentTones } from './accent-tones';
import { AssistantFeaturesProvider, useAssistantFeatures } from './features';
import { normalizePageContext } from './page-context';
import { AssistantThemeProvider, useAssistantTheme } from './theme';
import { defaultColors, defaultTheme } from './theme-tokens';

// The outer space survives the inner colours. The undefined accent must fall away before the
// merge, as a plain spread would lay it over the default.
test('a theme inside another changes only the tokens it names', async () => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AssistantThemeProvider tokens={{ space: { md: 20 } }}>
      <AssistantThemeProvider tokens={{ colors: { bg: '#FFF', accent: undefined } }}>
        {children}
      </AssistantThemeProvider>
    </AssistantThemeProvider>
  );
  const { result } = await renderHook(useAssistantTheme, { wrapper });
  expect(result.current).toEqual({
    ...defaultTheme,
    space: { ...defaultTheme.space, md: 20 },
    colors: { ...defaultColors, bg: '#FFF' },
  });
});

// The ground's weighted brightness is held against 128: #0B0C10 comes to about 12 and is dark,
// rgb(250, 250, 250) to 250 and is light. A dark ground swaps the two tones.
test.each([
  ['#0B0C10', { ink: '#7C8CFF', fill: '#5B6EE8' }],
  ['#F4F6FB', { ink: '#5B6EE8', fill: '#7C8CFF' }],
  ['rgb(250, 250, 250)', { ink: '#5B6EE8', fill: '#7C8CFF' }],
  ['black', { ink: '#7C8CFF', fill: '#5B6EE8' }],
])('on %s the accent can be read', (bg, tones) => {
  expect(accentTones({ ...defaultColors, bg })).toEqual(tones);
});

// The last row shows that an inner preset starts afresh, where a patch alone builds on lite.
test.each([
  [{ features: { voice: false } }, { history: false, voice: false, fab: true }],
  [{ features: { history: true, media: null } }, { history: true, media: false }],
  [{ preset: 'full' }, { history: true, voice: true, media: true }],
])('below the lite preset, %j gives %j', async (inner, expected) => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AssistantFeaturesProvider preset="lite">
      <AssistantFeaturesProvider {...inner}>{children}</AssistantFeaturesProvider>
    </AssistantFeaturesProvider>
  );
  const { result } = await renderHook(useAssistantFeatures, { wrapper });
  expect(result.current).toMatchObject(expected);
});

// A subtitle or prompt of blanks alone is left out, not kept as an empty text.
test('a page context is trimmed, and none without a title', () => {
  expect(
    normalizePageContext({ title: ' Notes ', subtitle: ' ', prompts: [' ', ' Sum up '] }),
  ).toEqual({
    title: 'Notes',
    prompts: ['Sum up'],
  });
  expect(normalizePageContext({ title: ' ', prompts: ['Sum up'] })).toBeNull();
});
