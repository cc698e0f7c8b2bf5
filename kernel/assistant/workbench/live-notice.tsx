import { noticeBody } from '@/kernel/assistant/kit/data/showcase';
import { AssistantNoticeBlock } from '@/kernel/assistant/kit/views/notice-block';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { useTexts } from '@/kernel/i18n/use-texts';
import { inboxStore } from '@/kernel/inbox/inbox-store';
import { useValue } from '@/kernel/signals/use-value';

const NOTICES = ['notif-1', 'notif-2', 'notif-3'];

export interface LiveMessage {
  title: string;
  body: string;
}

/** One of the built-in notices. A message of the user's own inbox takes its place. */
export function LiveNotice({ line }: { line: AssistantLine }) {
  const copy = useTexts();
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
  const { value: rows } = useValue(inboxStore);
  const item = rows === 'sample' ? undefined : rows?.[NOTICES.indexOf(id)];
  const title = item?.title.trim();
  const body = item?.body.trim();
  return title && body ? { title, body } : null;
}
