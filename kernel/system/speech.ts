import { withoutNone } from '@/kernel/net/fields';
import { safeRequire } from '@/kernel/platform/optional-modules';

interface SpeechOptions {
  language?: string | null;
  rate?: number | null;
  pitch?: number | null;
}

/** A phone takes some 4000 characters at once, and gives no sign where it refuses more. */
const PIECE = /[\s\S]{1,3000}(?=\s|$)|[\s\S]{1,3000}/g;

const speaking = new Set<() => void>();

/** Resolves when the speech has ended or was stopped, to false when there was no voice for it; never rejects. */
export async function speakText(text: string, options: SpeechOptions = {}): Promise<boolean> {
  const pieces = text.match(PIECE) ?? [];
  const heard = await Promise.all(pieces.map((piece) => speakPiece(piece, options)));
  return !heard.includes(false);
}

/** Whoever set it off: there is one voice for the whole app. */
export async function stopSpeaking(): Promise<void> {
  for (const end of [...speaking]) end();
  try {
    await safeRequire('expo-speech')?.stop();
  } catch {
    // Throws if nothing was being spoken.
  }
}

export function isSpeaking(): boolean {
  return speaking.size > 0;
}

function speakPiece(piece: string, options: SpeechOptions): Promise<boolean> {
  return new Promise((resolve) => {
    const finish = (isHeard: boolean) => {
      speaking.delete(end);
      resolve(isHeard);
    };
    const end = () => finish(true);
    const fail = () => finish(false);
    speaking.add(end);
    try {
      const speech = safeRequire('expo-speech');
      if (!speech) return fail();
      speech.speak(piece, {
        ...withoutNone(options),
        onDone: end,
        onStopped: end,
        onError: fail,
      });
    } catch {
      fail();
    }
  });
}
