/** The part that is used: seen from a browser, the package's own types have none of it. */
interface DeviceFile {
  exists: boolean;
  size: number;
  bytes(): Promise<Uint8Array>;
}

/** What a build or a browser may lack, each by the name of its package. */
export interface OptionalModules {
  'expo-audio': typeof import('expo-audio');
  'expo-battery': typeof import('expo-battery');
  'expo-brightness': typeof import('expo-brightness');
  'expo-document-picker': typeof import('expo-document-picker');
  'expo-file-system': { File: new (uri: string) => DeviceFile };
  'expo-file-system/legacy': typeof import('expo-file-system/legacy');
  'expo-iap': typeof import('expo-iap');
  'expo-image-picker': typeof import('expo-image-picker');
  'expo-keep-awake': typeof import('expo-keep-awake');
  'expo-local-authentication': typeof import('expo-local-authentication');
  'expo-location': typeof import('expo-location');
  'expo-media-library/legacy': typeof import('expo-media-library/legacy');
  'expo-network': typeof import('expo-network');
  'expo-notifications': typeof import('expo-notifications');
  'expo-screen-capture': typeof import('expo-screen-capture');
  'expo-sensors': typeof import('expo-sensors');
  'expo-sharing': typeof import('expo-sharing');
  'expo-speech': typeof import('expo-speech');
  'expo-speech-recognition': typeof import('expo-speech-recognition');
  'expo-store-review': typeof import('expo-store-review');
}

export type OptionalModuleName = keyof OptionalModules;

/** Null where the build or the browser has none. Never throws. */
export type SafeRequire = <Name extends OptionalModuleName>(
  name: Name,
) => OptionalModules[Name] | null;
