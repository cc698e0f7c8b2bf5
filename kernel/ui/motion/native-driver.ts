// biome-ignore lint/style/noRestrictedImports: one line, for which a file each would be much.
import { Platform } from 'react-native';

/** For every `useNativeDriver`: a browser has no such driver and warns at each animation that asks for it. */
export const NATIVE_DRIVER = Platform.OS !== 'web';
