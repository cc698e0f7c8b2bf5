import { noticeBody } from '@/kernel/assistant/kit/data/showcase';
import { AssistantNoticeBlock } from '@/kernel/assistant/kit/views/notice-block';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { type InboxRows, inboxStore } from '@/kernel/inbox/inbox-store';
import { asTime } from '@/kernel/net/values';
import { useValue } from '@/kernel/signals/use-value';

const NOTICES = ['notif-1', 'notif-2', 'notif-3'];

export interface LiveMessage {
  title: string;
  body: string;
  /** When it came, in milliseconds; null when the server gave no time. */
  at: number | null;
}

/** One of the built-in notices. A message of the user's own inbox takes its place. */
export function LiveNotice({ line }: { line: AssistantLine }) {
  const copy = useTexts(ASSISTANT_TEXTS);
  const live = useAssistantBubbleLive(line.id);
  return (
    <AssistantNoticeBlock
      title={live?.title ?? line.text}
      body={live?.body ?? noticeBody(copy, line.id)}
    />
  );
}

/** What the user's own inbox has in place of that line. */
export function useAssistantBubbleLive(id: string): LiveMessage | null {
  return liveMessage(useValue(inboxStore).value, id);
}

export function liveMessage(rows: InboxRows | 'sample' | null, id: string): LiveMessage | null {
  const item = rows === 'sample' ? undefined : rows?.[NOTICES.indexOf(id)];
  const title = item?.title.trim();
  const body = item?.body.trim();
  return title && body ? { title, body, at: asTime(item?.createdAt) } : null;
}
