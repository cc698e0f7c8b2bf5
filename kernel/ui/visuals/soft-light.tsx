import { useId } from 'react';
import { Circle, Defs, RadialGradient, Stop, Svg } from 'react-native-svg';

interface SoftLightProps {
  color: string;
  /** Across. */
  size: number;
  /** The opacity in the middle. */
  strength: number;
}

/** How much of the strength is left at which part of the way out. The last steps are so small that no edge can be seen. */
const FALL = [
  [0, 1],
  [0.15, 0.86],
  [0.3, 0.62],
  [0.45, 0.4],
  [0.6, 0.23],
  [0.75, 0.1],
  [0.9, 0.025],
  [1, 0],
] as const;

/** A round light that fades outwards. */
export function SoftLight({ color, size, strength }: SoftLightProps) {
  const id = `light${useId().replace(/\W/g, '')}`;
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 100 100">
      <Defs>
        <RadialGradient id={id} cx="50" cy="50" r="50" gradientUnits="userSpaceOnUse">
          {FALL.map(([offset, part]) => (
            <Stop key={offset} offset={offset} stopColor={color} stopOpacity={part * strength} />
          ))}
        </RadialGradient>
      </Defs>
      <Circle cx="50" cy="50" r="50" fill={`url(#${id})`} />
    </Svg>
  );
}
