import { isDevice } from 'expo-device';

/** Only a definite yes makes a device real; any other answer is an emulator's. */
export function isRealDevice(): boolean {
  return isDevice === true;
}
