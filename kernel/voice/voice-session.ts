import { activeLocale } from '@/kernel/i18n/active-locale';
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { textsNow } from '@/kernel/i18n/texts';
import { hapticLight, hapticSuccess } from '@/kernel/platform/haptics';
import { openSystemSettings } from '@/kernel/platform/system-settings';
import { createCell } from '@/kernel/signals/cell';
import { subscribeForegroundLeave } from '@/kernel/signals/foreground';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { mergeTranscripts } from './merge-transcripts';
import { createSpeechRecognition } from './speech-recognition';
import { MIN_RECORD_SECONDS, VOICE_LANG_MAP } from './voice-constants';
import { clearVoiceDraft, loadVoiceDraft, saveVoiceDraft } from './voice-draft';

export interface VoiceSession {
  /** From the moment the user wants to record until the recording has ended. */
  recording: boolean;
  /** The device is really listening: it may take a moment to begin. */
  listening: boolean;
  seconds: number;
  /** What stands in the field: what was typed, and below it what was said. */
  transcript: string;
  typed: string;
  attachAudio: boolean;
  recordedUri: string | null;
  /** The length of the finished recording, in seconds. */
  finalDuration: number;
}

const EMPTY: VoiceSession = {
  recording: false,
  listening: false,
  seconds: 0,
  transcript: '',
  typed: '',
  attachAudio: true,
  recordedUri: null,
  finalDuration: 0,
};

/** What the one voice sheet shows. */
export const voiceSession = createCell(EMPTY);

/** Each step that moves the session on takes the next number: what an earlier one still waits for is dropped. */
let step = 0;
let tick: ReturnType<typeof setInterval> | undefined;
let unfollow = () => {};

const recognition = createSpeechRecognition({
  onTranscript: (said) => change({ transcript: withTyped(said) }),
  onError: giveUp,
});

function change(part: Partial<VoiceSession>): void {
  voiceSession.set({ ...voiceSession.get(), ...part });
}

/** Speaking adds to what was typed, and never replaces it. */
function withTyped(said: string): string {
  return mergeTranscripts(voiceSession.get().typed, said);
}

function moveOn(): number {
  clearInterval(tick);
  unfollow();
  step += 1;
  return step;
}

/** Shows that text, else the draft, else begins to record. */
export function openSession(initialText = ''): void {
  const text = initialText.trim();
  const draft = loadVoiceDraft();
  if (text === '' && draft.text === '') {
    voiceSession.reset();
    void listen();
    return;
  }
  endRecording();
  if (text !== '') {
    voiceSession.set({ ...EMPTY, transcript: text, typed: text });
    return;
  }
  const seconds = draft.durationSeconds ?? 0;
  voiceSession.set({
    ...EMPTY,
    transcript: draft.text,
    attachAudio: draft.attachAudio,
    recordedUri: draft.audioUri ?? null,
    seconds,
    finalDuration: seconds,
  });
}

/** Keeps the text, since the sheet still shows it while it slides out. */
export function endRecording(): void {
  moveOn();
  recognition.abortRecognition();
  change({ recording: false, listening: false });
}

/** The user closes the sheet: nothing is kept. */
export function cleanupSession(): void {
  endRecording();
  clearVoiceDraft();
}

/** Records again: what was said before is replaced. */
export function startRecording(): void {
  hapticLight();
  void listen();
}

async function listen(): Promise<void> {
  const mine = moveOn();
  recognition.abortRecognition();
  const { typed, attachAudio } = voiceSession.get();
  voiceSession.set({ ...EMPTY, recording: true, attachAudio, typed, transcript: typed });
  const started = await recognition.startRecognition(VOICE_LANG_MAP[activeLocale()]);
  if (mine !== step) return;
  if (!started.ok) {
    giveUp(started.reason);
    return;
  }
  change({ listening: true });
  // In the background a phone delivers nothing but silence, so recording ends there.
  unfollow = subscribeForegroundLeave(() => void stopRecording());
  tick = setInterval(() => change({ seconds: voiceSession.get().seconds + 1 }), 1000);
}

/** Takes what was said, unless that was too short to be meant. */
export async function stopRecording(): Promise<void> {
  const { recording, listening, seconds, attachAudio, typed } = voiceSession.get();
  if (!recording) return;
  if (seconds < MIN_RECORD_SECONDS) {
    endRecording();
    voiceSession.set({ ...EMPTY, attachAudio, typed, transcript: typed });
    hapticLight();
    showToast(textsNow(VOICE_TEXTS).voice.tooShort);
    return;
  }
  // The recording has been stopped already, and the last words are on their way.
  if (!listening) return;
  const mine = moveOn();
  change({ listening: false });
  const { text, audioUri } = await recognition.stopRecognition();
  if (mine !== step) return;
  const transcript = text ? withTyped(text) : voiceSession.get().transcript.trim();
  change({ recording: false, transcript, recordedUri: audioUri, finalDuration: seconds });
  saveDraft();
  if (transcript === typed)
    showToast(textsNow(VOICE_TEXTS).voice.recognitionFailed, { type: 'error' });
  else hapticSuccess();
}

function giveUp(reason: string): void {
  endRecording();
  const { permissionDenied, recognitionFailed } = textsNow(VOICE_TEXTS).voice;
  if (reason === 'permission_denied' || reason === 'not-allowed') {
    showToast(permissionDenied, {
      type: 'warning',
      ...(openSystemSettings && {
        action: { label: textsNow(VOICE_TEXTS).openSettings, onPress: openSystemSettings },
      }),
    });
  } else {
    showToast(recognitionFailed, { type: 'error' });
  }
}

/** Called when the user edits the text by hand. */
export function setTranscript(transcript: string): void {
  change({ transcript, typed: typedPart(transcript) });
  saveDraft();
}

/**
 * The part of the text that was typed, which stays when the user records again. If it can't be told from the spoken
 * part, the whole text counts as typed.
 */
function typedPart(text: string): string {
  const { transcript, typed } = voiceSession.get();
  const said = transcript.slice(typed.length).trim();
  if (said === '') return text.trim();
  if (text.endsWith(said)) return text.slice(0, -said.length).trim();
  return text.startsWith(typed) ? typed : text;
}

export function setAttachAudio(attachAudio: boolean): void {
  change({ attachAudio });
}

function saveDraft(): void {
  const { transcript, attachAudio, recordedUri, finalDuration } = voiceSession.get();
  saveVoiceDraft(transcript, attachAudio, recordedUri ?? undefined, finalDuration);
}
