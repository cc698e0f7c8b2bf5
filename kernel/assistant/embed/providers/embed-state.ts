import { createContext, use, useState } from 'react';
import {
  type AssistantPageContext,
  normalizePageContext,
} from '@/kernel/assistant/kit/providers/page-context';
import { readSeed } from '@/kernel/assistant/lines/line-makers';

/** What an assistant is opened with: a text, or the page that it stands on. */
export type AssistantOpenRequest = string | (Partial<AssistantPageContext> & { seed?: string });

export interface AssistantEmbedState {
  isOpen: boolean;
  seed: string;
  context: AssistantPageContext | null;
  /** Waits to be sent as the user's message. */
  pendingSend: string;
  /** Waits to be put into the composer. */
  pendingDraft: string;
  open: (request?: AssistantOpenRequest) => void;
  close: () => void;
  toggle: () => void;
  send: (text: string) => void;
  /** Opens with the text, and sends it. */
  ask: (text: string, context?: AssistantPageContext) => void;
  setDraft: (text: string) => void;
}

export interface AssistantEmbedOptions {
  /** For a host that controls whether the assistant is open. It is told by `onOpenChange` what the user wants. */
  open?: boolean;
  defaultOpen?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
}

export const AssistantEmbedContext = createContext<AssistantEmbedState | null>(null);

const EMPTY = {
  seed: '',
  context: null as AssistantPageContext | null,
  pendingSend: '',
  pendingDraft: '',
};

export function useAssistantEmbedState({
  open: given,
  defaultOpen = false,
  onOpenChange,
}: AssistantEmbedOptions): AssistantEmbedState {
  const [held, setHeld] = useState(defaultOpen);
  const [handed, setHanded] = useState(EMPTY);
  const isOpen = given ?? held;

  // Such a host may close the assistant without calling any function here. The text it was opened with must then be
  // dropped, or it would be sent again the next time.
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (!isOpen) setHanded((now) => ({ ...now, seed: '', context: null }));
  }

  function change(next: boolean, news: Partial<typeof EMPTY> = {}): void {
    setHanded((now) => ({ ...(next ? now : EMPTY), seed: '', context: null, ...news }));
    setHeld(next);
    if (next !== isOpen) onOpenChange?.(next);
  }

  return {
    isOpen,
    ...handed,
    open(request = '') {
      if (typeof request === 'string') {
        change(true, { seed: request.trim() });
        return;
      }
      const { seed, title = '', ...page } = request;
      change(true, { seed: readSeed(seed), context: normalizePageContext({ title, ...page }) });
    },
    close: () => change(false),
    toggle: () => change(!isOpen),
    send: (text) => setHanded((now) => ({ ...now, pendingSend: text.trim() })),
    ask(text, context) {
      const asked = text.trim();
      if (asked === '') return;
      change(true, { seed: asked, context: normalizePageContext(context), pendingSend: asked });
    },
    setDraft: (text) => setHanded((now) => ({ ...now, pendingDraft: text.trim() })),
  };
}

export function useAssistantEmbed(): AssistantEmbedState {
  const embed = use(AssistantEmbedContext);
  if (embed) return embed;
  throw new Error(
    '[assistant-ui] Missing AssistantProvider — wrap the tree in <AssistantProvider> (or use <AssistantEmbed />) before calling useAssistantEmbed / useAssistantController / rendering AssistantFab / AssistantPanel.',
  );
}

export const useAssistantController = useAssistantEmbed;
