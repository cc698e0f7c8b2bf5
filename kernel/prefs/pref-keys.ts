import { TAB_ORB_KEY, TAB_ORDER_KEY, TAB_STYLE_KEY } from '@/kernel/nav/tab-prefs';

export const HAPTIC_KEY = 'orvanta.hapticEnabled';
export const FAB_KEY = 'orvanta.fabVisible';
export const LOCALE_KEY = 'orvanta.locale';
export const REGION_KEY = 'orvanta.region';
export const CURRENCY_KEY = 'orvanta.currency';
export const APPEARANCE_KEY = 'orvanta.appearanceMode';
export const THEME_COLOR_KEY = 'orvanta.themeColor';
export const CHANNEL_KEY = 'orvanta.appChannel';

/** Reset with the preferences, but none of them: it belongs to the list of notes. */
export const TODAY_CAPTURE_KEY = 'orvanta.today.captureFloat';

/** A copy of all preferences in one value, for a fast start. */
export const BOOT_PREFS_BUNDLE_KEY = 'orvanta.boot_prefs_bundle';

export const LOCAL_SETTING_KEYS: readonly string[] = [
  HAPTIC_KEY,
  FAB_KEY,
  TAB_STYLE_KEY,
  TAB_ORB_KEY,
  TAB_ORDER_KEY,
  LOCALE_KEY,
  REGION_KEY,
  CURRENCY_KEY,
  APPEARANCE_KEY,
  THEME_COLOR_KEY,
  CHANNEL_KEY,
];
