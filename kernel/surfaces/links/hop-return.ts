// Where to come back to after the page was left for a sign-in page. The app itself is never left for one: pages of
// others open beside it. So nothing is parked, and nothing found.

export const parkHopReturn: () => void = () => undefined;
export const takeHopReturn: () => string | null = () => null;
export const releaseHopReturn: () => void = () => undefined;
export const landedFromPageHop: () => boolean = () => false;
