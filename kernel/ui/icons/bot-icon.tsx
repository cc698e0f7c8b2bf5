import { Path, Svg } from 'react-native-svg';

/** The face is lit whatever the robot's own colour: in light mode that is as dark as its screen. */
const FACE = '#A9B4FF';

// Each shape is a view of its own and lists show many robots: what has one colour is one path.
const BODY =
  'M12 1.3a1.6 1.6 0 0 1 .75 3.01V6.2h2.45a5.6 5.6 0 0 1 5.6 5.6v3.6a5.6 5.6 0 0 1-5.6 5.6H8.8a5.6 5.6 0 0 1-5.6-5.6' +
  'v-3.6a5.6 5.6 0 0 1 5.6-5.6h2.45V4.31A1.6 1.6 0 0 1 12 1.3z' +
  'M2.5 10.6h.4a1.5 1.5 0 0 1 1.5 1.5v3a1.5 1.5 0 0 1-1.5 1.5h-.4A1.5 1.5 0 0 1 1 15.1v-3a1.5 1.5 0 0 1 1.5-1.5z' +
  'M21.1 10.6h.4a1.5 1.5 0 0 1 1.5 1.5v3a1.5 1.5 0 0 1-1.5 1.5h-.4a1.5 1.5 0 0 1-1.5-1.5v-3a1.5 1.5 0 0 1 1.5-1.5z';
const SCREEN = (
  <Path
    d="M9 9.2h6a3.6 3.6 0 0 1 3.6 3.6v1.4a3.6 3.6 0 0 1-3.6 3.6H9a3.6 3.6 0 0 1-3.6-3.6v-1.4A3.6 3.6 0 0 1 9 9.2z"
    fill="#0E1017"
  />
);
const EYES = (
  <Path d="M9.35 12v1.2M14.75 12v1.2" stroke={FACE} strokeWidth={2.1} strokeLinecap="round" />
);
const MOUTH = (
  <Path
    d="M10.5 15.4c.8.9 2.2.9 3 0"
    stroke={FACE}
    strokeWidth={0.9}
    strokeLinecap="round"
    fill="none"
  />
);
const GLINTS = (
  <Path
    d="M9.75 11.75h.01M15.15 11.75h.01"
    stroke="#FFFFFF"
    strokeWidth={0.9}
    strokeLinecap="round"
  />
);
const CHEEKS = (
  <Path
    d="M7 15.2h.7M16.3 15.2h.7"
    stroke="#F472B6"
    strokeOpacity={0.85}
    strokeWidth={1.2}
    strokeLinecap="round"
  />
);

/** From this size on there is more to be seen than a face. */
const LARGE = 16;

interface CuteBotIconProps {
  size?: number;
  color?: string;
}

export function CuteBotIcon({ size = 22, color = '#7C8CFF' }: CuteBotIconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path d={BODY} fill={color} />
      {SCREEN}
      {EYES}
      {MOUTH}
      {size >= LARGE && GLINTS}
      {size >= LARGE && CHEEKS}
    </Svg>
  );
}
