/*
 * Holds the React contexts through which screens read the session and the user's choices, and the
 * actions that change them. Each slice has a context of its own, so a change of theme does not
 * render again what reads only the region. Every context starts as null, and the hook at the end
 * turns that null into an error, so its callers get a slice without checking.
 */
import { type Context, createContext, useContext } from 'react';
import type { LocaleCode } from '@/kernel/i18n/locale';
import type { Session } from '@/kernel/session/session-record';
import type {
  AppChannel,
  AppearanceMode,
  TabBarStyle,
  TabId,
  TabOrbGlyph,
  ThemeColorId,
} from './pref-types';

export type LocaleChoice = 'system' | LocaleCode;

export interface LocaleSlice {
  /**
   * The language in use, a concrete code even while the choice beside it is 'system'.
   */
  locale: LocaleCode;
  localeChoice: LocaleChoice;
}

export interface RegionSlice {
  region: string;
  currency: string;
  appChannel: AppChannel;
}

export interface ShellSlice {
  tabBarStyle: TabBarStyle;
  tabOrbGlyph: TabOrbGlyph;
  tabOrder: TabId[];
  hapticEnabled: boolean;
  fabVisible: boolean;
}

export interface ThemeSlice {
  appearanceMode: AppearanceMode;
  themeColor: ThemeColorId;
}

/** What a screen may do to the user's choices. The record keeps its identity for the life of the app. */
export interface KernelActions {
  /**
   * Takes the choice, not the resolved language, so 'system' is a valid argument here.
   */
  setLocale(choice: LocaleChoice): void;
  setRegion(region: string): void;
  setCurrency(currency: string): void;
  setAppearanceMode(mode: AppearanceMode): void;
  setThemeColor(color: ThemeColorId): void;
  setSession(session: Session): void;
  setTabBarStyle(style: TabBarStyle): void;
  setTabOrbGlyph(glyph: TabOrbGlyph): void;
  setTabOrder(order: TabId[]): void;
  setHapticEnabled(enabled: boolean): void;
  setFabVisible(visible: boolean): void;
  setAppChannel(channel: AppChannel): void;
  /** Resolves to whether the device kept the clearing. */
  resetAllSettings(): Promise<boolean>;
}

export const LocaleContext = createContext<LocaleSlice | null>(null);
export const SessionContext = createContext<Session | null>(null);
export const RegionPrefsContext = createContext<RegionSlice | null>(null);
export const ShellPrefsContext = createContext<ShellSlice | null>(null);
export const ThemePrefsContext = createContext<ThemeSlice | null>(null);
export const KernelActionsContext = createContext<KernelActions | null>(null);

/**
 * Only null counts as missing. A component outside the providers throws on its first render
 * instead of running on made-up defaults.
 */
export function useKernelSlice<T>(context: Context<T | null>): T {
  const slice = useContext(context);
  if (slice === null) throw new Error('KernelProviders is required');
  return slice;
}
