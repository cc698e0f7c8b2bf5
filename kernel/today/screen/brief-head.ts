import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { titleToRead } from '@/kernel/today/notebook/title-to-read';

interface Words {
  title: string;
  body: string;
}

interface HeadOptions {
  signedIn: boolean;
  today: TextsOf<typeof TODAY_TEXTS>['today'];
}

/** What leads the brief: the first thing that there is to tell, or that there is none. */
export function briefHead(rows: readonly Words[], { signedIn, today }: HeadOptions): Words {
  const lead = rows.find(({ title }) => title.trim() !== '');
  if (lead) {
    const title = titleToRead(lead).trim();
    return { title, body: lead.body.trim() || title };
  }
  return signedIn
    ? { title: today.briefEmptyTitle, body: today.briefEmptyBody }
    : { title: today.briefTitle, body: today.briefBody };
}
