import type { FontIconProps } from './font-icon-props';

/** Only HarmonyOS draws from a font: this keeps it out of all other builds. */
export function FontIcon(_props: FontIconProps) {
  return null;
}
