/** Follows what other writers change in the store. On a phone the app is the only one. */
export function bindOtherTabs(): void {}
