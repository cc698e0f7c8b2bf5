import { isRecord } from '@/kernel/net/values';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** By what was sent, the mark that it was sent under. The latest come last. */
type Marks = Readonly<Record<string, string>>;

const MOST_MARKS = 20;

/**
 * What has had no answer so far. The server may have taken it all the same: when the user sends it again, its mark tells
 * that it is the same, also after a restart.
 */
const unanswered = createKeptRecord<Marks>({
  prefix: 'orvanta.unanswered',
  empty: {},
  parse: (stored) =>
    isRecord(stored)
      ? latest(Object.entries(stored).filter(([, mark]) => typeof mark === 'string'))
      : null,
  merge: (account, guest) => latest(Object.entries({ ...account, ...guest })),
});

/** To be called before it goes out. The mark is that of an earlier attempt without an answer, or else the given one. */
export async function noteSending(sent: string, fresh: string) {
  const options = { tellUser: false, bucket: workspaceCacheBucket() };
  let mark = fresh;
  await unanswered.change((marks) => {
    mark = marks[sent] ?? fresh;
    return sent in marks ? null : latest([...Object.entries(marks), [sent, fresh]]);
  }, options);
  return {
    mark,
    /** The next one with the same words is another. */
    async answered(): Promise<void> {
      await unanswered.change(({ [sent]: _, ...others }) => others, options);
    },
  };
}

function latest(entries: [string, unknown][]): Marks {
  return Object.fromEntries(entries.slice(-MOST_MARKS)) as Marks;
}
