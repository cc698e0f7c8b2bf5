import type { CopyTree } from '@/kernel/i18n/copy-types';

interface Words {
  title: string;
  body: string;
}

interface HeadOptions {
  signedIn: boolean;
  today: CopyTree['today'];
}

/** What leads the brief: the first thing that there is to tell, or that there is none. */
export function briefHead(rows: readonly Words[], { signedIn, today }: HeadOptions): Words {
  const lead = rows.find(({ title }) => title.trim() !== '');
  if (lead) {
    const title = lead.title.trim();
    return { title, body: lead.body.trim() || title };
  }
  return signedIn
    ? { title: today.briefEmptyTitle, body: today.briefEmptyBody }
    : { title: today.briefTitle, body: today.briefBody };
}
