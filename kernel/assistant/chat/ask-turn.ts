import { isAbortError } from '@/kernel/bff/chat/abort-link';
import {
  CHAT_ABORTED,
  type ChatMessage,
  type ChatPort,
  type ChatResult,
  upstreamFailure,
} from '@/kernel/bff/chat/chat-result';

interface TurnEars {
  signal?: AbortSignal;
  /** Hears the reply as far as it has come, each time that it has grown. */
  onText?: (text: string) => void;
}

/** One question to whoever answers. It settles also without a port, or when that fails before it promises anything. */
export async function askTurn(
  port: ChatPort,
  messages: readonly ChatMessage[],
  { signal, onText }: TurnEars = {},
): Promise<ChatResult> {
  let text = '';
  function hear(piece: string): void {
    if (signal?.aborted || piece === '') return;
    text += piece;
    onText?.(text);
  }
  try {
    return await port.send(messages, { signal, onDelta: hear });
  } catch (error) {
    return signal?.aborted || isAbortError(error) ? CHAT_ABORTED : upstreamFailure(error);
  }
}
