// On a phone no key presses what only a page calls a tab, a switch or a link.
export const SPACE_PRESSES: object = {};
export const ENTER_PRESSES: object = {};
