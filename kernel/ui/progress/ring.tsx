import Svg, { Circle } from 'react-native-svg';

interface RingProps {
  size: number;
  strokeWidth: number;
  /** From 0 to 1, clockwise from the top. */
  fraction: number;
  color: string;
  trackColor: string;
}

export function Ring({ size, strokeWidth, fraction, color, trackColor }: RingProps) {
  const centre = size / 2;
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const circle = { cx: centre, cy: centre, r: radius, strokeWidth, fill: 'none' };
  return (
    <Svg aria-hidden width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
      <Circle {...circle} stroke={trackColor} />
      {/* An arc without length would still show its round ends, as a dot. */}
      {fraction > 0 && (
        <Circle
          {...circle}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={[length, length]}
          strokeDashoffset={length * (1 - fraction)}
          transform={`rotate(-90 ${centre} ${centre})`}
        />
      )}
    </Svg>
  );
}
