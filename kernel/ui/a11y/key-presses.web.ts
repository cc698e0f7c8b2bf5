import type { KeyboardEvent } from 'react';

/** react-native-web lets the space bar press buttons only; on tabs and switches it would scroll the page. */
export const SPACE_PRESSES = { onKeyDownCapture: pressedBy(' ') };

/** react-native-web leaves links to the browser, which doesn't follow a link without an address. */
export const ENTER_PRESSES = { onKeyDownCapture: pressedBy('Enter') };

function pressedBy(key: string) {
  return (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== key || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  };
}
