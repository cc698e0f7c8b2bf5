import type { FontIconProps } from './font-icon-props';

/** A browser never runs as HarmonyOS: this keeps the font out of the web build. */
export function FontIcon(_props: FontIconProps) {
  return null;
}
