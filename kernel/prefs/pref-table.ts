import { setChannelOverride } from '@/kernel/env/app-channel';
import { isQuotedCurrency } from '@/kernel/i18n/currency-quote';
import { isSupportedLocale } from '@/kernel/i18n/locale';
import { notifyModules } from '@/kernel/modules/module-remote';
import { DEFAULT_TAB_BAR_STYLE, isTabBarStyle } from '@/kernel/nav/tab-bar-style';
import { DEFAULT_TAB_ORB_GLYPH, isTabOrbGlyph } from '@/kernel/nav/tab-orb-glyph';
import { DEFAULT_TAB_ORDER, normaliseTabOrder } from '@/kernel/nav/tab-order';
import { parseJson } from '@/kernel/net/parse-json';
import { setHapticActive } from '@/kernel/platform/haptics';
import type {
  LocaleChoice,
  RegionSlice,
  ShellSlice,
  ThemeSlice,
} from '@/kernel/signals/kernel-contexts';
import type {
  AppChannel,
  AppearanceMode,
  TabBarStyle,
  TabId,
  TabOrbGlyph,
  ThemeColorId,
} from '@/kernel/signals/pref-types';
import {
  DEFAULT_APPEARANCE_MODE,
  DEFAULT_THEME_COLOR,
  isThemeColorId,
} from '@/kernel/ui/theme/theme-accents';
import { DEFAULT_REGION, resolveRegion } from './regions';

/** What the user may choose, by the names under which the code speaks of it. */
export interface PrefValues {
  locale: LocaleChoice;
  region: string;
  currency: string;
  appearance: AppearanceMode;
  themeColor: ThemeColorId;
  tabBarStyle: TabBarStyle;
  tabOrbGlyph: TabOrbGlyph;
  tabOrder: TabId[];
  haptic: boolean;
  fab: boolean;
  /** Null while the build decides. */
  channel: AppChannel | null;
}

export type PrefSlot = keyof PrefValues;

type PrefField = 'locale' | keyof (RegionSlice & ShellSlice & ThemeSlice);

interface Pref<Value> {
  /** Where the device keeps it. */
  key: string;
  /** What the screens and the bundle of all preferences call it. */
  field: PrefField;
  /** What holds until something is chosen. */
  initial: Value;
  /** In the bundle this preference is null while nothing is chosen, instead of its initial value. */
  mayBeOpen?: true;
  /** Takes whatever a device holds or a caller hands in; null when it is no choice. */
  read(value: unknown): Value | null;
  /** Hands the choice to code that is not drawn. */
  follow?(value: Value): void;
  /** The product event, and the name under which it carries the value. */
  event: readonly [name: string, property: string];
}

export const DEFAULT_CURRENCY = 'USD';

/** A new preference needs its line here, its place in a slice of `kernel-contexts`, and its hooks in `kernel/hooks`. */
export const PREFS: { readonly [Slot in PrefSlot]: Pref<PrefValues[Slot]> } = {
  locale: {
    key: 'orvanta.locale',
    field: 'locale',
    initial: 'system',
    mayBeOpen: true,
    read: only(isLocaleChoice),
    event: ['locale_set', 'locale'],
  },
  region: {
    key: 'orvanta.region',
    field: 'region',
    initial: DEFAULT_REGION,
    read: resolveRegion,
    event: ['region_set', 'region'],
  },
  currency: {
    key: 'orvanta.currency',
    field: 'currency',
    initial: DEFAULT_CURRENCY,
    read: (value) => (typeof value === 'string' && isQuotedCurrency(value) ? value : null),
    event: ['currency_set', 'currency'],
  },
  appearance: {
    key: 'orvanta.appearanceMode',
    field: 'appearanceMode',
    initial: DEFAULT_APPEARANCE_MODE,
    read: oneOf('dark', 'light', 'auto'),
    event: ['appearance_mode_set', 'mode'],
  },
  themeColor: {
    key: 'orvanta.themeColor',
    field: 'themeColor',
    initial: DEFAULT_THEME_COLOR,
    read: only(isThemeColorId),
    event: ['theme_color_set', 'color'],
  },
  tabBarStyle: {
    key: 'orvanta.tabStyle',
    field: 'tabBarStyle',
    initial: DEFAULT_TAB_BAR_STYLE,
    mayBeOpen: true,
    read: only(isTabBarStyle),
    event: ['tab_style_set', 'style'],
  },
  tabOrbGlyph: {
    key: 'orvanta.orbGlyph',
    field: 'tabOrbGlyph',
    initial: DEFAULT_TAB_ORB_GLYPH,
    mayBeOpen: true,
    read: (value) => (isOldGlyph(value) ? 'spark' : only(isTabOrbGlyph)(value)),
    event: ['orb_glyph_set', 'glyph'],
  },
  tabOrder: {
    key: 'orvanta.tabOrder',
    field: 'tabOrder',
    initial: [...DEFAULT_TAB_ORDER],
    read: readTabOrder,
    event: ['tab_order_set', 'order'],
  },
  haptic: {
    key: 'orvanta.hapticEnabled',
    field: 'hapticEnabled',
    initial: true,
    read: readSwitch,
    follow: setHapticActive,
    event: ['haptic_enabled_set', 'enabled'],
  },
  fab: {
    key: 'orvanta.fabVisible',
    field: 'fabVisible',
    initial: true,
    read: readSwitch,
    event: ['fab_visible_set', 'visible'],
  },
  channel: {
    key: 'orvanta.appChannel',
    field: 'appChannel',
    initial: null,
    read: oneOf('dev', 'prod'),
    follow(channel) {
      setChannelOverride(channel);
      notifyModules();
    },
    event: ['app_channel_set', 'channel'],
  },
};

export const PREF_SLOTS = Object.keys(PREFS) as readonly PrefSlot[];

export const LOCAL_SETTING_KEYS: readonly string[] = PREF_SLOTS.map((slot) => PREFS[slot].key);

export function isLocaleChoice(value: unknown): value is LocaleChoice {
  return value === 'system' || isSupportedLocale(value);
}

/** Only a definite "false" switches something off. */
export function readSwitch(value: unknown): boolean {
  return value !== 'false' && value !== false;
}

/** The device keeps an order as a text, the bundle as a list. */
function readTabOrder(value: unknown): TabId[] | null {
  const list = typeof value === 'string' ? parseJson(value) : value;
  return Array.isArray(list) && list.length > 0 ? normaliseTabOrder(list) : null;
}

/** Glyphs of older versions; devices may still hold them. */
function isOldGlyph(value: unknown): boolean {
  return ['layers', 'plus', 'grid', 'compass'].some((glyph) => glyph === value);
}

function only<Value>(isChoice: (value: unknown) => value is Value) {
  return (value: unknown) => (isChoice(value) ? value : null);
}

function oneOf<Value extends string>(...choices: Value[]) {
  return (value: unknown) => choices.find((choice) => choice === value) ?? null;
}
