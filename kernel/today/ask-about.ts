import { getImHost } from '@/kernel/assistant/host/im-host';

interface Words {
  title: string;
  body: string;
}

/** Puts what something says into the assistant's composer. Nothing is sent. */
export function askAbout({ title, body }: Words): void {
  getImHost().openAssistant(body.trim() || title);
}
