import { BackHandler } from 'react-native';

/** Hears the hardware back key; the handler answers whether it took it. Null where none can be heard. */
export function listenToBackKey(onBack: () => boolean): (() => void) | null {
  try {
    const listener = BackHandler.addEventListener('hardwareBackPress', onBack);
    return () => listener.remove();
  } catch {
    return null;
  }
}
