/*
 * Gives a browser the same lookup by name, with no native part to ask for: the table alone decides
 * what may load.
 */
import type { OptionalModuleName, SafeRequire } from './optional-module-types';

/** Only what works in a browser. */
const MODULES: Partial<Record<OptionalModuleName, () => unknown>> = {
  'expo-audio': () => require('expo-audio'),
  'expo-battery': () => require('expo-battery'),
  'expo-image-picker': () => require('expo-image-picker'),
  'expo-keep-awake': () => require('expo-keep-awake'),
  'expo-location': () => require('expo-location'),
  'expo-network': () => require('expo-network'),
  'expo-sensors': () => require('expo-sensors'),
  'expo-speech': () => require('expo-speech'),
  'expo-speech-recognition': () => require('expo-speech-recognition'),
};

export const safeRequire = ((name) => {
  try {
    // 'expo-sharing' has no entry here, so no call is made and `undefined` becomes null.
    return MODULES[name]?.() ?? null;
  } catch {
    return null;
  }
}) as SafeRequire;
