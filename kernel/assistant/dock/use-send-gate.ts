import { useState } from 'react';
import {
  getAiPrivacyConsented,
  isAiPrivacyConsentedSync,
  useAiPrivacyConsent,
} from '@/kernel/assistant/consent/ai-consent';

interface SendGateOptions {
  busy: boolean;
  onSend: (text?: string) => void;
  onStop: () => void;
}

/** What will be sent once the user has given consent. If there is no text, the draft is sent as it is by then. */
interface ParkedSend {
  text?: string;
}

/** The one way out of the composer, for whatever is typed, spoken or chosen. While a reply runs it stops that. */
export function useSendGate({ busy, onSend, onStop }: SendGateOptions) {
  const { loading, grantConsent } = useAiPrivacyConsent();
  const [parked, setParked] = useState<ParkedSend | null>(null);

  function pass(text?: string): void {
    if (isAiPrivacyConsentedSync()) onSend(text);
    else setParked({ text });
  }

  return {
    send(text?: string): void {
      if (busy) onStop();
      else if (loading) void getAiPrivacyConsented().then(() => pass(text));
      else pass(text);
    },
    prompt: {
      visible: parked !== null,
      onConfirm(): void {
        setParked(null);
        void grantConsent();
        if (parked) onSend(parked.text);
      },
      onCancel: () => setParked(null),
    },
  };
}
