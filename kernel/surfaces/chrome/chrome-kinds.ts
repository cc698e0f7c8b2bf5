export const CHROME_SHEET_KINDS = [
  'profile',
  'favorites',
  'appearance',
  'vip',
  'benefits',
  'compute',
  'inbox',
  'publish',
  'profile-edit',
  'settings',
  'auth',
  'checkin',
  'orders',
] as const;

/** A sheet that opens over the tabs. "vip" sells membership, "compute" credits. */
export type ChromeSheetKind = (typeof CHROME_SHEET_KINDS)[number];

/** The two that show in the checkout; the others share one drawer. */
export type CheckoutKind = Extract<ChromeSheetKind, 'vip' | 'compute'>;
export type DrawerKind = Exclude<ChromeSheetKind, CheckoutKind>;

export function isChromeSheetKind(value: unknown): value is ChromeSheetKind {
  return (CHROME_SHEET_KINDS as readonly unknown[]).includes(value);
}

export function isCheckoutKind(kind: ChromeSheetKind): kind is CheckoutKind {
  return kind === 'vip' || kind === 'compute';
}

/** What only a signed-in user may have open. */
export function needsAccount(kind: ChromeSheetKind): boolean {
  return kind === 'profile-edit';
}
