import { Hono } from 'hono';
import { asUser, found } from '../http.ts';
import type { Platform } from '../platform.ts';

const JOBS = '/v1/creation/jobs';

interface Job {
  /** Without "job_". The app that it makes is "app_" and the same. */
  id: string;
  kind: 'code' | 'music';
  title: string;
  prompt: string;
  /** From the moment when the job itself is first asked for. */
  seconds: number;
  /** "queued" never begins. */
  ends: 'completed' | 'failed' | 'queued';
}

const JOBS_OF_ANA: Job[] = [
  {
    id: 'ab12',
    kind: 'code',
    title: 'Picnic Planner',
    prompt: 'Plan a picnic with friends',
    seconds: 12,
    ends: 'completed',
  },
  {
    id: 'a1',
    kind: 'music',
    title: 'Night song',
    prompt: 'A quiet song for the night',
    seconds: 0,
    ends: 'completed',
  },
];

/** The works that the platform makes for Ana; nobody else has asked for any yet. */
export function creation(platform: Platform): Hono {
  const service = new Hono();
  // A test's own come before hers.
  const wish = platform.wishes('creation', { jobs: [] as Job[] });
  const begun = new Map<string, number>();

  const jobsOf = (username: string) => (username === 'ana' ? [...wish.jobs, ...JOBS_OF_ANA] : []);

  const describe = ({ id, kind, title, prompt, seconds, ends }: Job, origin: string) => {
    const beganAt = begun.get(id) ?? Date.now();
    const progress = seconds ? Math.min((Date.now() - beganAt) / (seconds * 1000), 1) : 1;
    const isWaiting = ends === 'queued' || progress === 0;
    const status = isWaiting ? 'queued' : progress < 1 ? 'running' : ends;
    const app =
      kind === 'code' && status === 'completed'
        ? {
            app_id: `app_${id}`,
            open_url: `${origin}/apps/${id.slice(0, 2)}/app_${id}/v1/index.html`,
          }
        : {};
    return {
      job_id: `job_${id}`,
      kind,
      status,
      prompt,
      progress: isWaiting ? 0 : progress,
      ...app,
      ...(status === 'completed' && { artifact: { title, summary: prompt } }),
      ...(status === 'failed' && { error_code: 'generation_failed' }),
    };
  };

  service.get(
    JOBS,
    asUser(platform, ({ username }, context) => {
      const { origin } = new URL(context.req.url);
      return found(context, { items: jobsOf(username).map((job) => describe(job, origin)) });
    }),
  );

  // An app that was made is asked for by its own id as well.
  service.get(
    `${JOBS}/:id`,
    asUser(platform, ({ username }, context) => {
      const wanted = context.req.param('id')?.replace(/^(?:job|app)_/, '');
      const job = jobsOf(username).find(({ id }) => id === wanted);
      if (!job) return found(context, null);
      if (!begun.has(job.id)) begun.set(job.id, Date.now());
      return found(context, describe(job, new URL(context.req.url).origin));
    }),
  );
  return service;
}
