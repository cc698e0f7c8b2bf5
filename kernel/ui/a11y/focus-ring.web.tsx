import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';

/**
 * Where the system forces its own few colours on the page, as in the contrast themes of Windows, it takes away the
 * colours behind an icon and behind what is chosen. An icon that is a single path has the colour of the text there.
 */
const FORCED_COLOURS = `@media (forced-colors:active){
svg>path[stroke]:only-child{stroke:currentColor}
svg>path:only-child:not([stroke]){fill:currentColor}
[aria-selected=true],[aria-checked=true],[aria-pressed=true]{outline:3px solid Highlight;outline-offset:-3px}
}`;

/** Mounted once, at the root: the ring around whatever the keyboard has reached. */
export function FocusRing() {
  const color = accentInk(useColors(), useIsDark());
  const ring = `:focus-visible{outline:2px solid ${color};outline-offset:2px}`;
  return <style>{FORCED_COLOURS + ring}</style>;
}
