// Nothing to add on a phone. Only in a browser do tabs, switches and links need help to be pressed by a key.
export const SPACE_PRESSES: object = {};
export const ENTER_PRESSES: object = {};
