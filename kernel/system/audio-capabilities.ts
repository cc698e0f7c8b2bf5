/*
 * Plays sounds, records from the microphone and tells whether speech recognition could start.
 * Playing sounds are kept for each run in `sounds`, whose keeper releases those left over, while a
 * recording ties itself to its page by a cleanup of its own. What the device can't do is answered
 * with `ok: false` and a reason.
 */
import type { JsonRecord } from '@/kernel/net/values';
import { createHostAudio, type HostAudio } from '@/kernel/platform/host-audio';
import { safeRequire } from '@/kernel/platform/optional-modules';
import { createSoundRecorder } from '@/kernel/platform/sound-recorder';
import { registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';
import { givenText } from './given-text';
import { createRunKeeper } from './run-keeper';

const LONGEST_MS = 60_000;
const NO_PLAYBACK = { ok: false, reason: 'audio_playback_unavailable' };
const NO_RECOGNITION = { ok: false, reason: 'speech_recognition_unavailable' };

const sounds = createRunKeeper((playing: Set<HostAudio>) => {
  for (const sound of playing) sound.release();
});

export function registerAudioCapabilities(): void {
  registerCapability({ id: 'system.audio.play', tier: 0, label: '播放音频', handler: play });
  registerCapability({
    id: 'system.audio.record',
    tier: 2,
    permissions: ['microphone'],
    label: '录制音频',
    handler: record,
  });
  registerCapability({
    id: 'system.stt.recognize',
    tier: 2,
    permissions: ['microphone'],
    label: '语音识别（语音转文字）',
    handler: async ({ language }) => {
      try {
        // The `await` matters: without it a rejected promise would be handed on and this `catch`
        // would not see it.
        return await askRecognition(givenText(language, 'zh-CN'));
      } catch {
        return NO_RECOGNITION;
      }
    },
  });
}

async function play(payload: JsonRecord, context: CapabilityContext): Promise<object> {
  const uri = givenText(payload.uri);
  if (!uri) return { ok: false, reason: 'uri_required' };
  const sound = createHostAudio(uri);
  if (!sound) return NO_PLAYBACK;

  const playing = sounds.get(context) ?? new Set();
  sounds.set(context, playing.add(sound));
  // Also takes the sound out of the set, so that the keeper does not release it again later.
  const free = () => {
    playing.delete(sound);
    sound.release();
  };
  // Added before `play` is called, so that even a very short sound is freed when it ends.
  sound.addEventListener('ended', free);
  // A `play` that rejects is treated like one that answers `false`: the sound is freed at once.
  if (await sound.play().catch(() => false)) return { ok: true };
  free();
  return NO_PLAYBACK;
}

async function record(
  payload: JsonRecord,
  { registerCleanup }: CapabilityContext,
): Promise<object> {
  const durationMs = payload.durationMs ?? 30_000;
  try {
    const recorder = createSoundRecorder();
    if (!recorder) return { ok: false, reason: 'audio_recording_unavailable' };
    await recorder.start();
    await new Promise<void>((resolve) => {
      // Waits 30 seconds if the page names no duration, and never more than a minute: 90000 is cut
      // to 60000.
      const timer = setTimeout(resolve, Math.min(Number(durationMs), LONGEST_MS));
      // The microphone is free as soon as the page is left.
      registerCleanup(() => {
        clearTimeout(timer);
        // With its timer cleared, the promise would otherwise stay open for good, and
        // `recorder.stop()` below would not be reached.
        resolve();
      });
    });
    return { ok: true, uri: await recorder.stop(), durationMs };
  } catch (error) {
    const reason = (error instanceof Error && error.message) || 'audio_record_failed';
    return { ok: false, reason };
  }
}

/** Only whether it could begin: nothing listens yet. */
async function askRecognition(language: string): Promise<object> {
  // The module is optional. If it is missing, `service` is `undefined` and the user is not asked
  // for a permission that would be of no use.
  const service = safeRequire('expo-speech-recognition')?.ExpoSpeechRecognitionModule;
  if (!service?.isRecognitionAvailable()) return NO_RECOGNITION;
  const { granted } = await service.requestPermissionsAsync();
  return granted ? { ok: true, ready: true, language } : { ok: false, reason: 'permission_denied' };
}
