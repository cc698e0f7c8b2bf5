import { mergeTranscripts } from './merge-transcripts';
import {
  beginRun,
  endRun,
  findSpeechEngine,
  requestPermissions,
  type SpeechEngine,
} from './speech-engine';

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

/** What is recorded between one start and its stop: one run of the engine or several. */
interface Recording {
  language: string;
  phase: 'listening' | 'stopping';
  /** What the engine has settled, and after it the words that it may still change. */
  committed: string;
  interim: string;
  audioUri: string | null;
  /** Whether the present run has begun. Until then an "end" belongs to the run before. */
  hasBegun: boolean;
  nextRun?: ReturnType<typeof setTimeout>;
  /** Told of the two things that a stop waits for. */
  onEnd?: () => void;
  onAudioEnd?: () => void;
}

const ENGINE_FAILED = { ok: false, reason: 'engine_failed' } as const;

/**
 * The phone ends recognition after each pause in speech. It is started again after this time, and the text so far is
 * kept.
 */
const RESTART_MS = { afterEnd: 60, afterError: 80 };
/** A new run gets this long to begin. */
const BEGIN_WITHIN_MS = 1000;
const LAST_WORDS_MS = 800;
/** After recognition was aborted, the phone still needs this long to deliver the recording. */
const HAND_OVER_MS = 200;
const PAUSES = ['no-speech', 'speech-timeout', 'interrupted'];

/** The platform's recogniser, as one that listens until it is told to stop. */
export function createSpeechRecognition({ onTranscript, onError }: SpeechEvents) {
  let engine: SpeechEngine | null = null;
  /** All that the engine tells is about this one. */
  let current: Recording | null = null;
  /** The start that waits for the permission; another start or an end takes its place. */
  let asking: object | null = null;
  /** The language that this phone can't recognize by itself, so that it has to be done online. */
  let onlineLanguage = '';

  function connect(): SpeechEngine | null {
    if (engine) return engine;
    engine = findSpeechEngine();
    engine?.addListener('start', () => current && markBegun(current));
    engine?.addListener('result', ({ isFinal, results }) => {
      const text = results[0]?.transcript.trim();
      if (text && current) hear(current, text, isFinal);
    });
    engine?.addListener('audioend', (event) => {
      if (current?.hasBegun && event?.uri) current.audioUri = event.uri;
      current?.onAudioEnd?.();
    });
    engine?.addListener('end', () => {
      current?.onEnd?.();
      if (current) runAgain(current, current.hasBegun ? RESTART_MS.afterEnd : BEGIN_WITHIN_MS);
    });
    engine?.addListener('error', ({ error }) => {
      // Every abort is reported as an error. It may arrive after the next recording has begun, and must not end that
      // one.
      if (current && error !== 'aborted') goOnAfter(error, current);
    });
    return engine;
  }

  function hear(recording: Recording, text: string, isFinal: boolean): void {
    markBegun(recording);
    if (isFinal) recording.committed = mergeTranscripts(recording.committed, text);
    recording.interim = isFinal ? '' : text;
    onTranscript(textOf(recording));
  }

  function goOnAfter(error: string, recording: Recording): void {
    const { language } = recording;
    if (error === 'language-not-supported' && onlineLanguage !== language) {
      onlineLanguage = language;
    } else if (!PAUSES.includes(error)) {
      fail(error);
      return;
    }
    runAgain(recording, RESTART_MS.afterError);
  }

  function run(recording: Recording): boolean {
    const { language } = recording;
    recording.hasBegun = false;
    return engine !== null && beginRun(engine, language, onlineLanguage === language);
  }

  function runAgain(recording: Recording, ms: number): void {
    if (recording.phase === 'stopping') return;
    clearTimeout(recording.nextRun);
    recording.nextRun = setTimeout(() => {
      if (!run(recording)) fail('engine_failed');
    }, ms);
  }

  function fail(code: string): void {
    drop();
    onError(code);
  }

  function drop(): void {
    clearTimeout(current?.nextRun);
    current = null;
    asking = null;
  }

  async function startRecognition(language: string): Promise<StartAnswer> {
    drop();
    const found = connect();
    if (!found) return ENGINE_FAILED;
    const mine = {};
    asking = mine;
    if (!(await requestPermissions(found))) return { ok: false, reason: 'permission_denied' };
    if (asking !== mine) return ENGINE_FAILED;
    current = {
      language,
      phase: 'listening',
      committed: '',
      interim: '',
      audioUri: null,
      hasBegun: false,
    };
    if (run(current)) return { ok: true };
    drop();
    return ENGINE_FAILED;
  }

  /** Waits a moment for the last words and the recording. */
  async function stopRecognition(): Promise<Heard> {
    const recording = current;
    if (recording?.phase !== 'listening') return { text: '', audioUri: null };
    recording.phase = 'stopping';
    clearTimeout(recording.nextRun);
    const ended = new Promise<void>((resolve) => {
      recording.onEnd = resolve;
    });
    const kept = new Promise<void>((resolve) => {
      recording.onAudioEnd = resolve;
    });
    endRun(engine, 'stop');
    await Promise.race([Promise.all([ended, kept]), losePatience(recording)]);
    if (current === recording) drop();
    return { text: textOf(recording), audioUri: recording.audioUri };
  }

  /** Some phones ignore "stop" until they have heard more, and keep the microphone on: recognition is aborted then. */
  async function losePatience(recording: Recording): Promise<void> {
    await pass(LAST_WORDS_MS);
    if (current === recording) endRun(engine, 'abort');
    await pass(HAND_OVER_MS);
  }

  /** Ends at once, whatever was heard. */
  function abortRecognition(): void {
    const wasOn = current !== null;
    drop();
    if (wasOn) endRun(engine, 'abort');
  }

  return { startRecognition, stopRecognition, abortRecognition };
}

function markBegun(recording: Recording): void {
  recording.hasBegun = true;
  clearTimeout(recording.nextRun);
}

function textOf({ committed, interim }: Recording): string {
  return mergeTranscripts(committed, interim);
}

function pass(ms: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, ms));
}
