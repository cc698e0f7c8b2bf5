/*
 * Lets a page have a text spoken, stop the voice and ask whether it is speaking. The work is done
 * by the speech module, whose voice the whole app shares.
 */
import { numberOf, textOf } from '@/kernel/net/fields';
import { registerCapability } from './capability-registry';
import { isSpeaking, speakText, stopSpeaking } from './speech';

export function registerSpeechCapabilities(): void {
  registerCapability({
    id: 'system.tts.speak',
    tier: 1,
    needsFront: true,
    label: '语音播报',
    handler: async (payload, { registerCleanup }) => {
      // Registered before the wait, because `speakText` resolves only when the speech is over. A
      // page that closes halfway must already have its cleanup in place.
      registerCleanup(stopSpeaking);
      await speakText(textOf(payload, 'text') ?? '', {
        language: textOf(payload, 'language'),
        rate: numberOf(payload, 'rate'),
        pitch: numberOf(payload, 'pitch'),
      });
      return { ok: true };
    },
  });
  registerCapability({
    id: 'system.tts.stop',
    tier: 1,
    label: '停止播报',
    handler: async () => {
      await stopSpeaking();
      return { ok: true };
    },
  });
  registerCapability({
    id: 'system.tts.isSpeaking',
    tier: 0,
    label: '查询播报状态',
    handler: () => ({ ok: true, speaking: isSpeaking() }),
  });
}
