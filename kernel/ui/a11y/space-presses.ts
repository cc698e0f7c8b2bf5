/** On a phone no key presses what only a page calls a tab or a switch. */
export const SPACE_PRESSES: object = {};
