import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import { type ColorSet, resolveColors } from '@/kernel/ui/theme/color-sets';
import { accentInk, DANGER_FILL, dangerInk } from '@/kernel/ui/theme/ink';
import { DEFAULT_THEME_COLOR } from '@/kernel/ui/theme/theme-accents';

/** The app's colours as custom properties of the page. A page follows the system until the app names its own look. */
export const PAGE_COLORS_STYLE = `
:root { color-scheme: dark; ${declarations(true)} }
@media (prefers-color-scheme: light) {
  :root:not([data-look]) { color-scheme: light; ${declarations(false)} }
}
:root[data-look='light'] { color-scheme: light; ${declarations(false)} }
`;

/** Run in a page, it gives it the appearance and the accent that the user has chosen for the app. */
export function pageLookScript(colors: ColorSet, isDark: boolean): string {
  const { accent, accentSoft } = colors;
  const values = {
    '--accent': accent,
    '--accent-soft': accentSoft,
    '--accent-ink': accentInk(colors, isDark),
  };
  return `(function (root, values) {
  if (!root) return;
  root.setAttribute('data-look', ${scriptLiteral(isDark ? 'dark' : 'light')});
  for (var name in values) root.style.setProperty(name, values[name]);
})(document.documentElement, ${scriptLiteral(values)});`;
}

function declarations(isDark: boolean): string {
  const colors = resolveColors(isDark, DEFAULT_THEME_COLOR);
  return Object.entries({
    '--bg': colors.bg,
    '--surface': colors.surface,
    '--surface-muted': colors.surfaceMuted,
    '--raised': isDark ? '#2B3040' : '#FFFFFF',
    '--text': colors.text,
    '--text-muted': colors.textMuted,
    '--border': colors.border,
    '--danger': dangerInk(colors, isDark),
    '--danger-fill': DANGER_FILL,
    '--success': isDark ? '#34D399' : '#047857',
    '--warning': isDark ? '#FBBF24' : '#A15C00',
    '--accent': colors.accent,
    '--accent-soft': colors.accentSoft,
    '--accent-ink': accentInk(colors, isDark),
  })
    .map(([name, value]) => `${name}: ${value};`)
    .join(' ');
}
