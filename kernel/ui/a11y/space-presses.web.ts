import type { KeyboardEvent } from 'react';

/** react-native-web lets the space bar press buttons only; on tabs and switches it would scroll the page. */
export const SPACE_PRESSES: object = { onKeyDownCapture: press };

function press(event: KeyboardEvent<HTMLElement>): void {
  if (event.key !== ' ' || event.target !== event.currentTarget) return;
  event.preventDefault();
  if (!event.repeat) event.currentTarget.click();
}
