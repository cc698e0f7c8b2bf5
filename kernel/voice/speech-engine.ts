import { safeRequire } from '@/kernel/platform/optional-modules';

export type SpeechEngine = NonNullable<
  ReturnType<typeof safeRequire<'expo-speech-recognition'>>
>['ExpoSpeechRecognitionModule'];
type RunOptions = Parameters<SpeechEngine['start']>[0];

const RUN: RunOptions = {
  interimResults: true,
  continuous: true,
  addsPunctuation: true,
  iosTaskHint: 'dictation',
  recordingOptions: { persist: true },
};
const RUN_ON_PHONES: RunOptions = {
  ...RUN,
  iosCategory: {
    category: 'playAndRecord',
    categoryOptions: ['defaultToSpeaker', 'allowBluetooth', 'mixWithOthers'],
    mode: 'default',
  },
  androidIntentOptions: { EXTRA_PREFER_OFFLINE: true },
};

/** The platform's recogniser. Null where there is none. */
export function findSpeechEngine(): SpeechEngine | null {
  return safeRequire('expo-speech-recognition')?.ExpoSpeechRecognitionModule ?? null;
}

export async function requestPermissions(engine: SpeechEngine): Promise<boolean> {
  try {
    const known = await engine.getPermissionsAsync();
    return known.granted || (await engine.requestPermissionsAsync()).granted;
  } catch {
    return false;
  }
}

/** False if the engine refuses. A phone recognises by itself where it can, unless it shall be done online. */
export function beginRun(engine: SpeechEngine, lang: string, isOnline: boolean): boolean {
  return (isOnline ? [RUN] : [RUN_ON_PHONES, RUN]).some((options) => {
    try {
      engine.start({ ...options, lang });
      return true;
    } catch {
      return false;
    }
  });
}

export function endRun(engine: SpeechEngine | null, how: 'stop' | 'abort'): void {
  try {
    engine?.[how]();
  } catch {
    // Throws if recognition has already ended by itself.
  }
}
