import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';

/** The face is lit whatever the robot's own colour: in light mode that is as dark as its screen. */
const FACE = '#A9B4FF';
const SCREEN = <Rect x={5.4} y={9.2} width={13.2} height={8.6} rx={3.6} fill="#0E1017" />;
const GLINTS_AND_CHEEKS = (
  <G>
    <Circle cx={9.75} cy={11.75} r={0.45} fill="#FFFFFF" />
    <Circle cx={15.15} cy={11.75} r={0.45} fill="#FFFFFF" />
    <Ellipse cx={7.35} cy={15.2} rx={0.95} ry={0.6} fill="#F472B6" fillOpacity={0.85} />
    <Ellipse cx={16.65} cy={15.2} rx={0.95} ry={0.6} fill="#F472B6" fillOpacity={0.85} />
  </G>
);

interface CuteBotIconProps {
  size?: number;
  color?: string;
}

export function CuteBotIcon({ size = 22, color = '#7C8CFF' }: CuteBotIconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path d="M12 6.6V3.9" stroke={color} strokeWidth={1.5} strokeLinecap="round" />
      <Circle cx={12} cy={2.9} r={1.6} fill={color} />
      <Rect x={1} y={10.6} width={3.4} height={6} rx={1.5} fill={color} />
      <Rect x={19.6} y={10.6} width={3.4} height={6} rx={1.5} fill={color} />
      <Rect x={3.2} y={6.2} width={17.6} height={14.8} rx={5.6} fill={color} />
      {SCREEN}
      <Rect x={8.3} y={11} width={2.1} height={3.2} rx={1.05} fill={FACE} />
      <Rect x={13.7} y={11} width={2.1} height={3.2} rx={1.05} fill={FACE} />
      <Path
        d="M10.5 15.4c.8.9 2.2.9 3 0"
        stroke={FACE}
        strokeWidth={0.9}
        strokeLinecap="round"
        fill="none"
      />
      {GLINTS_AND_CHEEKS}
    </Svg>
  );
}
