/*
 * Runs the session and its speech recognition against a fake speech module whose events the tests
 * fire by hand. Starting a recording reaches the fake's start, which answers with 'start'; hear()
 * and end() then play the device, and the outcome is read from voiceSession, the draft and the
 * toasts. Order matters in a stop: stopRecording() comes first and the device's end second,
 * because an end that nobody asked for leads to a new run. Time is faked, so recordings last
 * exactly as long as pass() says.
 */
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { tellAppState } from '@/testing/fake-foreground';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { loadVoiceDraft } from './voice-draft';
import {
  cleanupSession,
  endRecording,
  openSession,
  setTranscript,
  startRecording,
  stopRecording,
  voiceSession,
} from './voice-session';
import { getVoiceState, openVoiceSheet } from './voice-state';

type Listener = (event?: unknown) => void;
type Permission = { granted: boolean };
/**
 * Listeners stay from one test to the next: addListener returns nothing to remove them with, and
 * beforeEach leaves them alone.
 */
const mockListeners: Record<string, Listener[]> = {};

/** The device's recogniser, told by the test what it hears. */
const mockRecogniser = {
  /** The languages of the runs so far. */
  runs: [] as string[],
  granted: true,
  // Calls the listeners synchronously, so a test can check their direct effects on its next line.
  // An event without listeners does nothing.
  tell(name: string, event?: unknown): void {
    for (const listener of mockListeners[name] ?? []) listener(event);
  },
  // An interim result is replaced by the one after it: 'for' and then 'for two' give 'for two',
  // not 'for for two'.
  hear(transcript: string, isFinal = true): void {
    mockRecogniser.tell('result', { isFinal, results: [{ transcript }] });
  },
  // The file is reported before the end, so that its address is known when the run closes. Null
  // means that no file was kept.
  end(uri: string | null = null): void {
    mockRecogniser.tell('audioend', { uri });
    mockRecogniser.tell('end');
  },
  module: {
    addListener(name: string, listener: Listener) {
      mockListeners[name] = [...(mockListeners[name] ?? []), listener];
    },
    getPermissionsAsync: async (): Promise<Permission> => ({ granted: mockRecogniser.granted }),
    requestPermissionsAsync: async (): Promise<Permission> => ({ granted: mockRecogniser.granted }),
    start: jest.fn(({ lang }: { lang: string }): void => {
      mockRecogniser.runs.push(lang);
      mockRecogniser.tell('start');
    }),
    stop: jest.fn(),
    abort: jest.fn((): void => mockRecogniser.tell('error', { error: 'aborted' })),
  },
};

// Jest hoists this above the imports, and its factory may use outer variables only if their names
// begin with "mock". The recogniser is read when safeRequire is called, by which time it must
// exist.
jest.mock('@/kernel/platform/optional-modules', () => ({
  safeRequire: (name: string) =>
    name === 'expo-speech-recognition'
      ? { ExpoSpeechRecognitionModule: mockRecogniser.module }
      : null,
}));

const { voice } = VOICE_TEXTS.english;
/**
 * Also lets waiting promises go on, so pass(0) is enough to get through the permission question
 * and the start.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  mockRecogniser.runs = [];
  mockRecogniser.granted = true;
});

// A draft left behind would make the next openSession() show that text instead of recording.
afterEach(cleanupSession);

/** Stops, and the device delivers the rest. */
async function stop(uri?: string): Promise<void> {
  // Not awaited yet: the promise waits for the device's end, which the next line delivers.
  const stopped = stopRecording();
  mockRecogniser.end(uri);
  await stopped;
}

test('a recording outlives the pauses of the speaker, and its last words count', async () => {
  openSession();
  await pass(0);
  mockRecogniser.hear('book a', false);
  mockRecogniser.hear('book a table');
  // Silence ends the device's run while the user is still recording, so a second run has to begin
  // and add to the first one's words.
  mockRecogniser.tell('error', { error: 'no-speech' });
  mockRecogniser.tell('end');
  await pass(2000);
  expect(mockRecogniser.runs).toEqual(['en-US', 'en-US']);
  mockRecogniser.hear('for', false);
  expect(voiceSession.get().transcript).toBe('book a table for');
  // 2000 + 1500 ms make three full ticks of the clock, hence a finalDuration of 3.
  await pass(1500);
  const stopped = stopRecording();
  mockRecogniser.hear('for two');
  mockRecogniser.end('file:///a.wav');
  await stopped;
  expect(voiceSession.get()).toMatchObject({
    recording: false,
    transcript: 'book a table for two',
    recordedUri: 'file:///a.wav',
    finalDuration: 3,
  });
  // A restart that was still waiting after the stop would show up here as a third run.
  await pass(5000);
  expect(mockRecogniser.runs).toHaveLength(2);
  expect(toasts()).toEqual([]);
});

test('a recording that is too short is dropped, the draft from before is not', async () => {
  setTranscript('the draft');
  startRecording();
  // One tick short of enough: after 2900 ms seconds is 2, while the tests that wait 3000 ms reach
  // 3 and keep their words.
  await pass(2900);
  mockRecogniser.hear('oops');
  await stopRecording();
  expect(toasts()).toEqual([voice.tooShort]);
  expect(voiceSession.get()).toMatchObject({ recording: false, transcript: '', seconds: 0 });
  endRecording();
  // The short take returned before saving anything, so the stored draft is still the earlier one.
  openSession();
  expect(voiceSession.get()).toMatchObject({ recording: false, transcript: 'the draft' });
});

test('what is said is added to what was typed, and said again replaces itself alone', async () => {
  openSession('Buy milk');
  for (const [said, whole] of [
    ['and eggs', 'Buy milk and eggs'],
    ['and bread', 'Buy oat milk and bread'],
  ] as const) {
    startRecording();
    await pass(3000);
    mockRecogniser.hear(said);
    await stop();
    expect(voiceSession.get().transcript).toBe(whole);
    // The edit still ends with the spoken 'and eggs', so typedPart cuts that off and keeps 'Buy
    // oat milk' as typed. The second round then replaces only the eggs.
    setTranscript('Buy oat milk and eggs');
  }
});

test('when nothing was heard, no words are put into the user’s mouth', async () => {
  // Blanks are trimmed away and there is no draft, so this records instead of showing a text.
  openSession('  ');
  await pass(4000);
  await stop();
  expect(toasts()).toEqual([voice.recognitionFailed]);
  expect(voiceSession.get()).toMatchObject({ recording: false, transcript: '' });
  expect(loadVoiceDraft().text).toBe('');
});

test('a device that goes on listening is made to let go, and hands over what it has', async () => {
  openSession();
  await pass(3000);
  mockRecogniser.hear('hello', false);
  // Here abort brings the file and the end that stop did not. It is set just before the stop, so
  // that no earlier abort uses it up.
  mockRecogniser.module.abort.mockImplementationOnce(() => mockRecogniser.end('file:///a.wav'));
  void stopRecording();
  await pass(800);
  expect(voiceSession.get()).toMatchObject({
    recording: false,
    transcript: 'hello',
    recordedUri: 'file:///a.wav',
  });
});

test('who leaves the app is heard no longer, and finds what was said', async () => {
  openSession();
  await pass(3000);
  mockRecogniser.hear('hello');
  // Leaving stops the recording by itself, and coming back must not start a second run.
  tellAppState('background');
  mockRecogniser.end();
  await pass(0);
  tellAppState('active');
  await pass(5000);
  expect(voiceSession.get()).toMatchObject({ recording: false, transcript: 'hello' });
  expect(mockRecogniser.runs).toHaveLength(1);
});

test('a device that says nothing more does not hold up the stop', async () => {
  openSession();
  await pass(3000);
  mockRecogniser.hear('hello', false);
  // Neither stop nor the usual abort of the fake sends an 'end', so the session has to finish with
  // the interim words after a limited wait.
  void stopRecording();
  await pass(1000);
  expect(voiceSession.get()).toMatchObject({ recording: false, transcript: 'hello' });
});

test('a language that the phone has not loaded is recognised over the network', async () => {
  openSession();
  await pass(0);
  mockRecogniser.tell('error', { error: 'language-not-supported' });
  mockRecogniser.tell('end');
  await pass(2000);
  // The mock may still hold calls of earlier tests, so only the last two count: the first try with
  // androidIntentOptions, the second without.
  const ways = mockRecogniser.module.start.mock.calls.map(
    ([options]) => 'androidIntentOptions' in options,
  );
  expect(ways.slice(-2)).toEqual([true, false]);
  expect(voiceSession.get().recording).toBe(true);
  mockRecogniser.tell('error', { error: 'language-not-supported' });
  expect(toasts()).toEqual([voice.recognitionFailed]);
});

test('what ends a recording says why, and the text heard so far stays', async () => {
  mockRecogniser.granted = false;
  openSession();
  await pass(0);
  expect(voiceSession.get().recording).toBe(false);
  mockRecogniser.granted = true;
  startRecording();
  await pass(1000);
  mockRecogniser.hear('half a sen');
  // Goes through giveUp and not stopRecording, so the text is kept although only one second was
  // recorded.
  mockRecogniser.tell('error', { error: 'network' });
  await pass(3000);
  expect(voiceSession.get()).toMatchObject({ recording: false, transcript: 'half a sen' });
  expect(toasts()).toEqual([voice.permissionDenied, voice.recognitionFailed]);
});

test('the end of a recording that was given up does not disturb the next', async () => {
  openSession();
  await pass(1000);
  cleanupSession();
  openSession();
  // This start sends no 'start' event, which leaves the second session waiting for the microphone
  // when the first one's end arrives.
  mockRecogniser.module.start.mockImplementationOnce(({ lang }) => {
    mockRecogniser.runs.push(lang);
  });
  await pass(0);
  // The first recording's abort is reported late, before the second recording has the microphone.
  mockRecogniser.tell('error', { error: 'aborted' });
  mockRecogniser.tell('end');
  await pass(500);
  mockRecogniser.tell('start');
  await pass(2000);
  expect(mockRecogniser.runs).toHaveLength(2);
  expect(voiceSession.get()).toMatchObject({ recording: true, seconds: 2 });
  expect(toasts()).toEqual([]);
});

test('closed while the device still asks for the microphone, it never listens', async () => {
  openSession();
  endRecording();
  await pass(100);
  expect(mockRecogniser.runs).toEqual([]);
  expect(toasts()).toEqual([]);
});

test('one account’s draft is not shown to the next', () => {
  signInAs('ana');
  setTranscript('a secret');
  signInAs('bo');
  expect(loadVoiceDraft().text).toBe('');
});

test('the sheet of one account is not left open for the next', () => {
  // Opened as a guest, since this call also begins to follow the account. Signing in from guest
  // keeps the sheet, and changing from ana to bo closes it.
  openVoiceSheet();
  signInAs('ana');
  expect(getVoiceState().isOpen).toBe(true);
  signInAs('bo');
  expect(getVoiceState().isOpen).toBe(false);
});
