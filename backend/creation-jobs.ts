import { randomUUID } from 'node:crypto';
import { capitalize } from './chat-words.ts';
import type { Wishes } from './wishes.ts';

export interface Job {
  /** The job's id without "job_". An app that the job makes has the same id with "app_". */
  id: string;
  kind: string;
  title: string;
  prompt: string;
  /** How long the job takes, from its start or else from the first request for it. */
  seconds: number;
  /** "queued" never begins. */
  ends: 'completed' | 'failed' | 'queued';
}

const DAY_MS = 86_400_000;
/** The part of its time that a job spends in the queue. */
const QUEUED_SHARE = 0.1;
const LONGEST_TITLE = 80;
const ASKING =
  /^(?:make|draw|paint|create|write|compose) (?:an? )?(?:[a-z]+ )?(?:picture|image|poster|song|video|story|letter|text) (?:of|about) /i;

/** What Ana has made before; nobody else has asked for anything yet. */
const JOBS_OF_ANA: Job[] = [
  done('ab12', 'code', 'Picnic Planner', 'Plan a picnic with friends', 12),
  done('a1', 'music', 'Night song', 'A quiet song for the night'),
  done('a2', 'visual', 'Harbor at dawn', 'Paint a small harbor in the first light'),
  done('a3', 'manga', 'The last ferry', 'A short comic about a cat that misses the ferry'),
  done('a4', 'video', 'Waves', 'Ten seconds of waves rolling in'),
  done('a5', 'text', 'Letter to the sea', 'Write a short letter to the sea'),
];

/** The works that people have the platform make. They grow with the time. */
export class CreationJobs {
  private readonly openedAt = Date.now();
  /** By user name, the newest first. */
  private readonly started = new Map<string, Job[]>();
  /** By the job's id. */
  private readonly begun = new Map<string, number>();
  private readonly created = new Map<string, number>();
  private readonly stopped = new Map<string, number>();
  private readonly deleted = new Set<string>();
  private readonly byKey = new Map<string, Job>();
  private readonly wish: { jobs: Job[]; seconds: number };

  constructor(wishes: Wishes) {
    // `jobs` are Ana's, `seconds` is what a job takes that is started here.
    this.wish = wishes('creation', { jobs: [], seconds: 8 });
  }

  of(username: string): Job[] {
    const own = this.started.get(username) ?? [];
    // A test's own come before Ana's.
    const given = username === 'ana' ? [...this.wish.jobs, ...JOBS_OF_ANA] : [];
    return [...own, ...given].filter(({ id }) => !this.deleted.has(id));
  }

  /** An app that was made is asked for by its own id as well. */
  find(username: string, id = ''): Job | undefined {
    const wanted = id.replace(/^(?:job|app)_/, '');
    return this.of(username).find((job) => job.id === wanted);
  }

  /** The same key never starts a second job. */
  startedBy(username: string, key?: string): Job | undefined {
    return key ? this.byKey.get(`${username} ${key}`) : undefined;
  }

  start(username: string, kind: string, prompt: string, key?: string): Job {
    const job: Job = {
      id: randomUUID().slice(0, 8),
      kind,
      title: titleOf(prompt),
      prompt,
      seconds: this.wish.seconds,
      ends: /\bfail\b/i.test(prompt) ? 'failed' : 'completed',
    };
    this.started.set(username, [job, ...(this.started.get(username) ?? [])]);
    this.begin(job);
    this.created.set(job.id, Date.now());
    if (key) this.byKey.set(`${username} ${key}`, job);
    return job;
  }

  begin({ id, seconds }: Job): void {
    if (seconds > 0 && !this.begun.has(id)) this.begun.set(id, Date.now());
  }

  cancel(job: Job): void {
    if (['queued', 'running'].includes(this.look(job).status)) this.stopped.set(job.id, Date.now());
  }

  /** Whatever went wrong goes well the second time. */
  retry(job: Job): void {
    if (!['failed', 'cancelled'].includes(this.look(job).status)) return;
    this.stopped.delete(job.id);
    this.begun.set(job.id, Date.now());
    job.ends = 'completed';
    job.seconds ||= this.wish.seconds;
  }

  delete({ id }: Job): void {
    this.deleted.add(id);
  }

  look(job: Job): { status: string; progress: number; createdAt: string; updatedAt: string } {
    const { id, seconds, ends } = job;
    const now = this.stopped.get(id) ?? Date.now();
    const beganAt = this.begun.get(id);
    const share = seconds ? Math.min((now - (beganAt ?? now)) / (seconds * 1000), 1) : 1;
    const isWaiting = ends === 'queued' || share < QUEUED_SHARE;
    const grown = isWaiting ? 'queued' : share < 1 ? 'running' : ends;
    const daysAgo = JOBS_OF_ANA.indexOf(job) + 1;
    const createdAt = this.created.get(id) ?? this.openedAt - daysAgo * DAY_MS;
    const updatedAt = beganAt ? Math.min(now, beganAt + seconds * 1000) : createdAt;
    return {
      status: this.stopped.has(id) ? 'cancelled' : grown,
      progress: isWaiting ? 0 : share,
      createdAt: new Date(createdAt).toISOString(),
      updatedAt: new Date(updatedAt).toISOString(),
    };
  }
}

function done(id: string, kind: string, title: string, prompt: string, seconds = 0): Job {
  return { id, kind, title, prompt, seconds, ends: 'completed' };
}

/** What is asked for, without the asking: "Make a picture of a red fox." is named "A red fox". */
export function titleOf(prompt: string): string {
  const [sentence] = prompt.trim().split(/[.!?](?=\s|$)|[。！？\n]/);
  const subject = (sentence || prompt).replace(ASKING, '');
  const title =
    subject.length > LONGEST_TITLE
      ? `${subject.slice(0, LONGEST_TITLE).replace(/[\s,;:]+\S*$/, '')}…`
      : subject;
  return capitalize(title);
}
