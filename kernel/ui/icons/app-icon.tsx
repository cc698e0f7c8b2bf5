/*
 * Picks the drawing for an icon's name and gives it the accent colour unless the caller names
 * another. Two names have drawings of their own, and the rest are line icons.
 */
import { IS_HARMONY } from '@/kernel/platform/flags';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { CuteBotIcon } from './bot-icon';
import { FontIcon } from './font-icon';
import { FaHouseIcon } from './house-icon';
import type { AppIconName } from './icon-names';
import { LineIcon } from './line-icon';

interface AppIconProps {
  name: AppIconName;
  color?: string;
  size?: number;
  /** "line" gives the plain outline. */
  weight?: 'solid' | 'line';
  /**
   * Matters only with the weight "line", as "solid", the default, fills the icon anyway.
   */
  filled?: boolean;
}

export function AppIcon({ name, color, size = 22, weight = 'solid', filled }: AppIconProps) {
  const { accent } = useColors();
  const tint = color ?? accent;
  // Comes before the names are looked at, so here the house and the robot are drawn from the font
  // too.
  if (IS_HARMONY) return <FontIcon name={name} color={tint} size={size} />;
  if (name === 'home') return <FaHouseIcon color={tint} size={size} />;
  if (name === 'robot') return <CuteBotIcon color={tint} size={size} />;
  return (
    <LineIcon name={name} color={tint} size={size} filled={weight === 'solid' || filled === true} />
  );
}
