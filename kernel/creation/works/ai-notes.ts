import { platformHosts } from '@/kernel/env/platform-hosts';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';

/** A line that the platform puts below a note, with the job and its kind. */
const JOB_MARK = /\[job:([\w.-]+):[a-z]+\]/i;
const JOB_LINES = /\n\n\[job:[^\]]*\]/g;

const MEDIA =
  /https?:\/\/[^\s"'<>]*\.(?:png|jpe?g|webp|avif|gif|mp4|mp3|wav|m4a|html)(?:\?[^\s"'<>]*)?/i;
const ADDRESSES = /https?:\/\/[^\s"'<>]+/gi;
const { officialApps, officialFormats } = platformHosts;

/** The job for which the note was written; null for any other note. */
export function jobIdOfNote({ conversation, body }: TodayNote): string | null {
  if (conversation?.threadId === 'create') return conversation.replyLineId;
  return JOB_MARK.exec(body)?.[1] ?? null;
}

/** What the user had asked for. */
export function wordsOfNote({ body }: TodayNote): string {
  return body.replace(JOB_LINES, '').trim();
}

/** The work's address, if the note has one. In a note without a job mark, an address is the user's own text. */
export function extractMediaUrlFromNote({ body }: TodayNote): string | undefined {
  if (!JOB_MARK.test(body)) return undefined;
  const pages = body.match(ADDRESSES) ?? [];
  return (
    MEDIA.exec(body)?.[0] ??
    pages.find((url) => [officialApps, officialFormats].some((host) => url.startsWith(`${host}/`)))
  );
}
