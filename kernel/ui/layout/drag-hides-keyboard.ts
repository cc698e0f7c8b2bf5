// biome-ignore lint/style/noRestrictedImports: one line, for which a file each would be much.
import { Platform } from 'react-native';

/** react-native-web takes any scrolling for a drag, so a field that scrolls into view would lose its focus. */
export const DRAG_HIDES_KEYBOARD = Platform.OS === 'web' ? 'none' : 'on-drag';
