import { useEffect } from 'react';
import { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import { useTexts } from '@/kernel/i18n/use-texts';
import { type InboxRows, inboxStore } from '@/kernel/inbox/inbox-store';
import { inboxReadMarks } from '@/kernel/inbox/read-marks';
import { showcaseInbox } from '@/kernel/inbox/sample-inbox';
import type { AccountState } from '@/kernel/session/account-value';
import { useValue } from '@/kernel/signals/use-value';

interface InboxRead extends Pick<AccountState<InboxRows>, 'reading' | 'failure'> {
  /** Null until they are known. */
  rows: InboxRows | null;
  /** What was read on this device. */
  marks: ReadonlySet<string>;
}

/** The messages as the app holds them, asked for afresh by whoever opens the inbox. */
export function useInboxRead(): InboxRead {
  const texts = useTexts(INBOX_TEXTS);
  const { value, reading, failure } = useValue(inboxStore);
  const marks = useValue(inboxReadMarks);
  useEffect(() => void inboxStore.load(true), []);
  return {
    rows: value === 'sample' ? showcaseInbox(texts) : value,
    marks: new Set(marks),
    reading,
    failure,
  };
}
