import { safeRequire } from '@/kernel/platform/optional-modules';
import { mergeTranscripts } from './merge-transcripts';

type StartAnswer = { ok: true } | { ok: false; reason: 'permission_denied' | 'engine_failed' };

interface Heard {
  text: string;
  /** Where the recording lies, if the device kept one. */
  audioUri: string | null;
}

interface SpeechEvents {
  /** All that was heard since the start. */
  onTranscript: (text: string) => void;
  /** Called with the reason when recognition fails for good. */
  onError: (code: string) => void;
}

type Engine = NonNullable<
  ReturnType<typeof safeRequire<'expo-speech-recognition'>>
>['ExpoSpeechRecognitionModule'];
type RunOptions = Parameters<Engine['start']>[0];

/**
 * The phone ends recognition after each pause in speech. It is started again after this time, and the text so far is
 * kept.
 */
const RESTART_MS = { afterEnd: 60, afterError: 80 };
/**
 * If an "end" comes before the new run has begun, it belongs to the run before, and the new run gets this long to
 * begin.
 */
const BEGIN_WITHIN_MS = 1000;
const LAST_WORDS_MS = 800;
/** After recognition was aborted, the phone still needs this long to deliver the recording. */
const HAND_OVER_MS = 200;
const PAUSES = ['no-speech', 'speech-timeout', 'interrupted'];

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

/** The platform's recogniser, as one that listens until it is told to stop. */
export function createSpeechRecognition({ onTranscript, onError }: SpeechEvents) {
  let engine: Engine | null = null;
  let state: 'idle' | 'listening' | 'stopping' = 'idle';
  /**
   * Counts starts, stops and aborts. A start that still waits for the permission is dropped when the number has
   * changed.
   */
  let starts = 0;
  let language = '';
  /** The language that this phone can't recognize by itself, so that it has to be done online. */
  let onlineLanguage = '';
  let committed = '';
  let interim = '';
  let audioUri: string | null = null;
  let hasBegun = false;
  let restart: ReturnType<typeof setTimeout> | undefined;
  let onEnd = () => {};
  let onAudioEnd = () => {};

  function connect(): Engine | null {
    if (engine) return engine;
    engine = safeRequire('expo-speech-recognition')?.ExpoSpeechRecognitionModule ?? null;
    engine?.addListener('start', begun);
    engine?.addListener('result', ({ isFinal, results }) => {
      const text = results[0]?.transcript.trim();
      if (!text || state === 'idle') return;
      begun();
      if (isFinal) committed = mergeTranscripts(committed, text);
      interim = isFinal ? '' : text;
      onTranscript(mergeTranscripts(committed, interim));
    });
    engine?.addListener('audioend', (event) => {
      if (state !== 'idle' && hasBegun && event?.uri) audioUri = event.uri;
      onAudioEnd();
    });
    engine?.addListener('end', () => {
      onEnd();
      if (state === 'listening') runAgainIn(hasBegun ? RESTART_MS.afterEnd : BEGIN_WITHIN_MS);
    });
    engine?.addListener('error', ({ error }) => {
      // Every abort is reported as an error. It may arrive after the next recording has begun, and must not end that
      // one.
      if (error === 'aborted') return;
      const goesOnline = error === 'language-not-supported' && !isOnline();
      if (goesOnline) onlineLanguage = language;
      if (!goesOnline && !PAUSES.includes(error)) fail(error);
      else if (state === 'listening') runAgainIn(RESTART_MS.afterError);
    });
    return engine;
  }

  function isOnline(): boolean {
    return onlineLanguage === language;
  }

  function begun(): void {
    hasBegun = true;
    clearTimeout(restart);
  }

  function runAgainIn(ms: number): void {
    clearTimeout(restart);
    restart = setTimeout(() => {
      if (!run()) fail('engine_failed');
    }, ms);
  }

  function fail(code: string): void {
    const wasOn = state !== 'idle';
    halt();
    if (wasOn) onError(code);
  }

  function halt(): void {
    starts += 1;
    state = 'idle';
    clearTimeout(restart);
  }

  function run(): boolean {
    hasBegun = false;
    return (isOnline() ? [RUN] : [RUN_ON_PHONES, RUN]).some((options) => {
      try {
        engine?.start({ ...options, lang: language });
        return engine !== null;
      } catch {
        return false;
      }
    });
  }

  async function requestPermissions(): Promise<boolean> {
    try {
      const known = await engine?.getPermissionsAsync();
      return known?.granted || (await engine?.requestPermissionsAsync())?.granted === true;
    } catch {
      return false;
    }
  }

  async function startRecognition(lang: string): Promise<StartAnswer> {
    halt();
    const mine = starts;
    if (!connect()) return { ok: false, reason: 'engine_failed' };
    if (!(await requestPermissions())) return { ok: false, reason: 'permission_denied' };
    if (mine !== starts) return { ok: false, reason: 'engine_failed' };
    language = lang;
    committed = '';
    interim = '';
    audioUri = null;
    state = 'listening';
    if (run()) return { ok: true };
    halt();
    return { ok: false, reason: 'engine_failed' };
  }

  /** Waits a moment for the last words and the recording. */
  async function stopRecognition(): Promise<Heard> {
    if (state !== 'listening') return { text: '', audioUri: null };
    halt();
    state = 'stopping';
    const mine = starts;
    await new Promise<void>((resolve) => {
      // Some phones ignore "stop" until they have heard more, and keep the microphone on. So recognition is aborted
      // after a while.
      let late = setTimeout(() => {
        late = setTimeout(resolve, HAND_OVER_MS);
        if (mine === starts) tell('abort');
      }, LAST_WORDS_MS);
      const ended = new Promise<void>((end) => {
        onEnd = end;
      });
      const kept = new Promise<void>((end) => {
        onAudioEnd = end;
      });
      void Promise.all([ended, kept]).then(() => {
        clearTimeout(late);
        resolve();
      });
      tell('stop');
    });
    if (mine === starts) state = 'idle';
    return { text: mergeTranscripts(committed, interim), audioUri };
  }

  /** Ends at once, whatever was heard. */
  function abortRecognition(): void {
    const wasOn = state !== 'idle';
    halt();
    if (wasOn) tell('abort');
  }

  function tell(what: 'stop' | 'abort'): void {
    try {
      engine?.[what]();
    } catch {
      // Throws if recognition has already ended by itself.
    }
  }

  return { requestPermissions, startRecognition, stopRecognition, abortRecognition };
}
