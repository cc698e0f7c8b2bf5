// biome-ignore lint/style/noRestrictedImports: here the system is named for all others.
import { Platform } from 'react-native';

// The types of react-native know its own platforms only; the HarmonyOS port adds this one.
export const IS_HARMONY = (Platform.OS as string) === 'harmony';

/** For hosts that run elsewhere too. @public */
export const IS_NATIVE_MOBILE = true;

/** Controls that exist only natively (pull to refresh) are offered where this holds. */
export const HAS_FULL_NATIVE_COMPONENTS = !IS_HARMONY;
