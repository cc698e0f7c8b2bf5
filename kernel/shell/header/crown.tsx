/*
 * Draws a small crown in two tones, points above and band below, hidden from screen readers.
 */
import { Path, Svg } from 'react-native-svg';

/** Drawn, since not every device has the emoji. */
export function Crown() {
  // The 22 by 20 box is drawn at half size, so nothing is stretched.
  return (
    <Svg aria-hidden width={11} height={10} viewBox="0 0 22 20">
      <Path
        d="M2.6 14.2 1 4.4a.7.7 0 0 1 1.1-.7l4.3 3.2a.8.8 0 0 0 1.2-.2L10.4 1a.7.7 0 0 1 1.2 0l2.8 5.7a.8.8 0 0 0 1.2.2l4.3-3.2a.7.7 0 0 1 1.1.7l-1.6 9.8z"
        fill="#F59E0B"
      />
      <Path d="M3.2 16h15.6v1.8a1.2 1.2 0 0 1-1.2 1.2H4.4a1.2 1.2 0 0 1-1.2-1.2z" fill="#D97706" />
    </Svg>
  );
}
