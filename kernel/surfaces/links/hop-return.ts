// Remembers where to come back to when a sign-in page takes the place of the app's page. Sign-in pages open beside the
// app today, so there is nothing to remember.

export const parkHopReturn: () => void = () => undefined;
export const takeHopReturn: () => string | null = () => null;
export const releaseHopReturn: () => void = () => undefined;
export const landedFromPageHop: () => boolean = () => false;
