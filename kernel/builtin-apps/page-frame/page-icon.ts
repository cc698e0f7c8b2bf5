import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { lineGlyph } from '@/kernel/ui/icons/line-glyphs';
import { escapeXml } from './escape-xml';

/** An icon of the app as markup, in the colour of the text around it. */
export function pageIcon(name: AppIconName, size = 20): string {
  return `<svg aria-hidden="true" width="${size}" height="${size}" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.85" stroke-linecap="round" stroke-linejoin="round"><path d="${escapeXml(lineGlyph(name))}"/></svg>`;
}
