/*
 * These hooks give screens one preference, one setter or the session at a time, all through
 * `useKernelSlice`. Values come from the region, shell, theme and session contexts, while setters
 * come from the single `KernelActionsContext`. The setters take their types from `KernelActions`,
 * so a changed signature there reaches callers without an edit here. Nothing is held or checked in
 * these functions, and validation belongs to the code behind the contexts.
 */
import {
  type Session,
  type SessionIdentityKey,
  sessionIdentityKey,
} from '@/kernel/session/session-record';
import {
  type KernelActions,
  KernelActionsContext,
  RegionPrefsContext,
  SessionContext,
  ShellPrefsContext,
  ThemePrefsContext,
  useKernelSlice,
} from '@/kernel/signals/kernel-contexts';
import type {
  AppChannel,
  AppearanceMode,
  TabBarStyle,
  TabId,
  TabOrbGlyph,
  ThemeColorId,
} from '@/kernel/signals/pref-types';

export function useRegion(): string {
  return useKernelSlice(RegionPrefsContext).region;
}

export function useSetRegion(): KernelActions['setRegion'] {
  return useKernelSlice(KernelActionsContext).setRegion;
}

export function useCurrency(): string {
  return useKernelSlice(RegionPrefsContext).currency;
}

export function useSetCurrency(): KernelActions['setCurrency'] {
  return useKernelSlice(KernelActionsContext).setCurrency;
}

/**
 * Shares the region slice with region and currency. The state behind it fills this from
 * `getAppChannel()`, so a screen sees the channel in force even where the user has chosen none,
 * and never the null that storage may give.
 */
export function useAppChannel(): AppChannel {
  return useKernelSlice(RegionPrefsContext).appChannel;
}

export function useSetAppChannel(): KernelActions['setAppChannel'] {
  return useKernelSlice(KernelActionsContext).setAppChannel;
}

export function useResetAllSettings(): KernelActions['resetAllSettings'] {
  return useKernelSlice(KernelActionsContext).resetAllSettings;
}

export function useSession(): Session {
  return useKernelSlice(SessionContext);
}

export function useSetSession(): KernelActions['setSession'] {
  return useKernelSlice(KernelActionsContext).setSession;
}

/**
 * Derived from the session at each render instead of being held, so it can't fall out of step with
 * `useSession`.
 */
export function useSessionIdentityKey(): SessionIdentityKey {
  return sessionIdentityKey(useSession());
}

export function useTabBarStyle(): TabBarStyle {
  return useKernelSlice(ShellPrefsContext).tabBarStyle;
}

export function useSetTabBarStyle(): KernelActions['setTabBarStyle'] {
  return useKernelSlice(KernelActionsContext).setTabBarStyle;
}

export function useTabOrbGlyph(): TabOrbGlyph {
  return useKernelSlice(ShellPrefsContext).tabOrbGlyph;
}

export function useSetTabOrbGlyph(): KernelActions['setTabOrbGlyph'] {
  return useKernelSlice(KernelActionsContext).setTabOrbGlyph;
}

/**
 * The state behind this compares orders by content, so reading the same order from storage again
 * keeps the list already held.
 */
export function useTabOrder(): TabId[] {
  return useKernelSlice(ShellPrefsContext).tabOrder;
}

export function useSetTabOrder(): KernelActions['setTabOrder'] {
  return useKernelSlice(KernelActionsContext).setTabOrder;
}

export function useHapticEnabled(): boolean {
  return useKernelSlice(ShellPrefsContext).hapticEnabled;
}

export function useSetHapticEnabled(): KernelActions['setHapticEnabled'] {
  return useKernelSlice(KernelActionsContext).setHapticEnabled;
}

export function useFabVisible(): boolean {
  return useKernelSlice(ShellPrefsContext).fabVisible;
}

export function useSetFabVisible(): KernelActions['setFabVisible'] {
  return useKernelSlice(KernelActionsContext).setFabVisible;
}

export function useAppearanceMode(): AppearanceMode {
  return useKernelSlice(ThemePrefsContext).appearanceMode;
}

export function useSetAppearanceMode(): KernelActions['setAppearanceMode'] {
  return useKernelSlice(KernelActionsContext).setAppearanceMode;
}

export function useThemeColor(): ThemeColorId {
  return useKernelSlice(ThemePrefsContext).themeColor;
}

export function useSetThemeColor(): KernelActions['setThemeColor'] {
  return useKernelSlice(KernelActionsContext).setThemeColor;
}
