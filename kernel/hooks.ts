/** The app’s hooks, under the names that hosts know. @public */

import { sessionIdentityKey } from '@/kernel/session/session-record';
import {
  KernelActionsContext,
  RegionPrefsContext,
  SessionContext,
  ShellPrefsContext,
  ThemePrefsContext,
  useKernelSlice,
} from '@/kernel/signals/kernel-contexts';

export {
  // biome-ignore lint/style/noRestrictedImports: offered under this name; the app's own code takes useTexts.
  useCopy,
  // biome-ignore lint/style/noRestrictedImports: as above.
  useI18n,
  useLocale,
  useLocaleChoice,
  useSetLocale,
} from '@/kernel/i18n/locale-hooks';

// The user's choices and the session, for the screens. Each hook redraws for the changes of its own slice alone.

export const useSession = () => useKernelSlice(SessionContext);
/**
 * A setter hook reads the actions slice, not the slice that holds the value. A component that only
 * sets something is therefore no reader of that value.
 */
export const useSetSession = () => useKernelSlice(KernelActionsContext).setSession;
/**
 * Goes through useSession, so its caller follows the whole session slice, even where the key comes
 * out the same.
 */
export const useSessionIdentityKey = () => sessionIdentityKey(useSession());
/**
 * Region, currency and app channel are fields of one slice: readers of one share their redraws
 * with readers of the other two.
 */
export const useRegion = () => useKernelSlice(RegionPrefsContext).region;
export const useSetRegion = () => useKernelSlice(KernelActionsContext).setRegion;
export const useCurrency = () => useKernelSlice(RegionPrefsContext).currency;
export const useSetCurrency = () => useKernelSlice(KernelActionsContext).setCurrency;
export const useAppChannel = () => useKernelSlice(RegionPrefsContext).appChannel;
export const useSetAppChannel = () => useKernelSlice(KernelActionsContext).setAppChannel;
/**
 * Bar style, orb glyph, tab order, haptics and the floating button all lie in the shell slice. A
 * new shell setting needs its field there and its setter among the actions.
 */
export const useTabBarStyle = () => useKernelSlice(ShellPrefsContext).tabBarStyle;
export const useSetTabBarStyle = () => useKernelSlice(KernelActionsContext).setTabBarStyle;
export const useTabOrbGlyph = () => useKernelSlice(ShellPrefsContext).tabOrbGlyph;
export const useSetTabOrbGlyph = () => useKernelSlice(KernelActionsContext).setTabOrbGlyph;
export const useTabOrder = () => useKernelSlice(ShellPrefsContext).tabOrder;
export const useSetTabOrder = () => useKernelSlice(KernelActionsContext).setTabOrder;
export const useHapticEnabled = () => useKernelSlice(ShellPrefsContext).hapticEnabled;
export const useSetHapticEnabled = () => useKernelSlice(KernelActionsContext).setHapticEnabled;
export const useFabVisible = () => useKernelSlice(ShellPrefsContext).fabVisible;
export const useSetFabVisible = () => useKernelSlice(KernelActionsContext).setFabVisible;
/**
 * Mode and colour are kept apart from the shell slice, so reordering tabs is no change for their
 * readers.
 */
export const useAppearanceMode = () => useKernelSlice(ThemePrefsContext).appearanceMode;
export const useSetAppearanceMode = () => useKernelSlice(KernelActionsContext).setAppearanceMode;
export const useThemeColor = () => useKernelSlice(ThemePrefsContext).themeColor;
export const useSetThemeColor = () => useKernelSlice(KernelActionsContext).setThemeColor;
/**
 * Hands back the function without calling it; nothing is reset until the caller does.
 */
export const useResetAllSettings = () => useKernelSlice(KernelActionsContext).resetAllSettings;
