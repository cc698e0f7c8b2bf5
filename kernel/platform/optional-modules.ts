/*
 * Loads an optional package by name, or gives null when it can't be had, so callers test for null
 * and need no guard of their own. A name leads to a pair in the table: the native part is asked
 * for first, and the package's `require` runs only once that part is found. Each `require` sits in
 * a function, so building the table loads nothing.
 */
import { requireOptionalNativeModule } from 'expo';
import type { OptionalModuleName, SafeRequire } from './optional-module-types';

/**
 * Each with the native part that it cannot do without. That is looked for first: a package that fails while it loads
 * ends the app, since the bundler's loader reports it as fatal before any guard hears of it.
 */
const MODULES: Record<OptionalModuleName, readonly [native: string, load: () => unknown]> = {
  'expo-audio': ['ExpoAudio', () => require('expo-audio')],
  'expo-battery': ['ExpoBattery', () => require('expo-battery')],
  'expo-brightness': ['ExpoBrightness', () => require('expo-brightness')],
  'expo-document-picker': ['ExpoDocumentPicker', () => require('expo-document-picker')],
  'expo-file-system': ['FileSystem', () => require('expo-file-system')],
  'expo-file-system/legacy': ['ExponentFileSystem', () => require('expo-file-system/legacy')],
  'expo-iap': ['ExpoIap', () => require('expo-iap')],
  'expo-image-picker': ['ExponentImagePicker', () => require('expo-image-picker')],
  'expo-keep-awake': ['ExpoKeepAwake', () => require('expo-keep-awake')],
  'expo-local-authentication': [
    'ExpoLocalAuthentication',
    () => require('expo-local-authentication'),
  ],
  'expo-location': ['ExpoLocation', () => require('expo-location')],
  'expo-media-library/legacy': ['ExpoMediaLibrary', () => require('expo-media-library/legacy')],
  'expo-network': ['ExpoNetwork', () => require('expo-network')],
  'expo-notifications': ['ExpoNotificationScheduler', () => require('expo-notifications')],
  'expo-screen-capture': ['ExpoScreenCapture', () => require('expo-screen-capture')],
  'expo-sensors': ['ExponentAccelerometer', () => require('expo-sensors')],
  'expo-sharing': ['ExpoSharing', () => require('expo-sharing')],
  'expo-speech': ['ExpoSpeech', () => require('expo-speech')],
  'expo-speech-recognition': ['ExpoSpeechRecognition', () => require('expo-speech-recognition')],
  'expo-store-review': ['ExpoStoreReview', () => require('expo-store-review')],
};

export const safeRequire = ((name) => {
  try {
    // A name outside the table has no pair to unpack; the error that follows is caught and ends as
    // null too.
    const [native, load] = MODULES[name];
    // For 'expo-sensors' the lookup is 'ExponentAccelerometer'; when that gives null, `load` isn't
    // called and the package's code never runs.
    return requireOptionalNativeModule(native) ? load() : null;
  } catch {
    return null;
  }
}) as SafeRequire;
