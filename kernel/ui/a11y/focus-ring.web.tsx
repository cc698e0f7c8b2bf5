import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';

/** Mounted once, at the root: the ring around whatever the keyboard has reached. */
export function FocusRing() {
  const color = accentInk(useColors(), useIsDark());
  const ring = `:focus-visible{outline:2px solid ${color};outline-offset:2px}`;
  return <style>{ring}</style>;
}
