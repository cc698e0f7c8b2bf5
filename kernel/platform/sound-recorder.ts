import type { AudioRecorder } from 'expo-audio';
import { safeRequire } from './optional-modules';

interface SoundRecorder {
  /** Rejects when the microphone can't be had. */
  start(): Promise<void>;
  /** Frees the microphone. Resolves to where the recording lies. */
  stop(): Promise<string | null>;
}

type RecorderClass = new (options: object) => AudioRecorder;
type RecorderClasses = { AudioRecorder?: RecorderClass; AudioRecorderWeb?: RecorderClass };

/** Null where the device can't record. */
export function createSoundRecorder(): SoundRecorder | null {
  const audio = safeRequire('expo-audio');
  if (!audio) return null;
  const preset = audio.RecordingPresets.HIGH_QUALITY;
  // In a browser, the recorder's class has another name.
  const { AudioRecorder, AudioRecorderWeb } = audio.AudioModule as unknown as RecorderClasses;
  const Recorder = AudioRecorder ?? AudioRecorderWeb;
  if (!Recorder || !preset) return null;
  const recorder = new Recorder({ ...preset, ...preset.android });

  return {
    async start() {
      try {
        await recorder.prepareToRecordAsync();
        recorder.record();
      } catch (error) {
        recorder.release();
        throw error;
      }
    },
    async stop() {
      try {
        await recorder.stop();
        return recorder.uri;
      } finally {
        recorder.release();
      }
    },
  };
}
