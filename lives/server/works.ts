/*
 * Takes orders for works, lists and cancels them, and publishes what came of them. No progress is
 * stored: a job keeps its times, and its status is worked out from the clock whenever it is asked
 * for. Ordering takes the price from the account and a cancellation in time gives it back. Deleted
 * jobs stay in the account with a mark, and withdrawn publications stay in their list.
 */
import type { Account, Job } from './account.ts';
import type { Server, Services } from './server.ts';

const PRICE = 8;

type Status = 'queued' | 'running' | 'completed' | 'cancelled';

/**
 * A cancellation outweighs the time that has passed. With 60 `jobSeconds` a job is queued for the
 * first 6 seconds, running until 60, and completed from then on.
 */
export function statusOf(job: Job, { now, jobSeconds }: Server): Status {
  if (job.cancelledAt) return 'cancelled';
  const seconds = (now() - job.at) / 1000;
  if (seconds >= jobSeconds) return 'completed';
  return seconds < jobSeconds / 10 ? 'queued' : 'running';
}

/**
 * An order calls this outside `once`, which remembers the job itself. A repeated order therefore
 * shows the same job with its status of now.
 */
function describe(job: Job, server: Server): object {
  const { id, kind, prompt, at } = job;
  const status = statusOf(job, server);
  return {
    job_id: id,
    kind,
    status,
    prompt: prompt.slice(0, 800).trim(),
    progress: status === 'completed' ? 1 : 0.4,
    created_at: new Date(at).toISOString(),
    ...(status === 'completed' && {
      artifact: { title: prompt.slice(0, 30), audio_url: `https://media.example/${id}.wav` },
    }),
  };
}

/**
 * Returns the very object that is in the list, so a caller can still mark it, as the server does
 * with `isForeign`.
 */
export function startWork(server: Server, account: Account, kind: string, prompt: string): Job {
  const job: Job = { id: server.nextId('job'), kind, prompt, at: server.now() };
  account.jobs.unshift(job);
  account.credits -= PRICE;
  return job;
}

/**
 * The order matters, as a plan takes the first ones: a goal of even length, like "rain", gets
 * visual and music, and an odd one, like "storm", gets video too.
 */
const PLANNED = ['visual', 'music', 'video'];

/** What the planner makes of a goal: two or three works. */
export const planFor = (goal: string) =>
  PLANNED.slice(0, 2 + (goal.length % 2)).map((kind) => ({ kind, prompt: `${goal} as ${kind}` }));

export const WORKS: Services = [
  [/^POST \/v1\/orch\/runs\/./, () => ({ body: { ok: true } })],
  [
    /^POST \/v1\/assistant\/plugins\/invoke$/,
    ({ body: { plugin_id } }) => ({ body: { ok: true, plugin_id } }),
  ],
  [
    /^POST \/v1\/orch\/runs$/,
    ({ body: { goal } }) => {
      // These are proposals only. No job starts and no credits go until each is ordered.
      const actions = planFor(goal).map((work) => ({ type: 'create.job', ...work }));
      const run = { runId: 'r1', playbookId: 'p', kind: 'general', mode: 'plan', steps: [] };
      return { body: { ok: true, ...run, actions } };
    },
  ],
  [
    /^GET \/v1\/creation\/jobs$/,
    ({ account, headers, server }) => {
      const jobs = account.jobs.filter(({ deletedAt }) => !deletedAt);
      const items = jobs.slice(0, 50).map((job) => describe(job, server));
      // Made of the id and status of each job not deleted, also of those beyond the 50 listed. It
      // changes when a job merely moves from queued to running, so a client that asks again isn't
      // told 304 over a stale status.
      const etag = `"${jobs.map((job) => job.id + statusOf(job, server))}"`;
      return headers['if-none-match'] === etag
        ? { status: 304 }
        : { body: { items }, headers: { etag } };
    },
  ],
  [
    /^POST \/v1\/creation\/(\w+)\/jobs$/,
    ({ account, body, once, parts: [kind = ''], server }) => ({
      body: describe(
        once(() => startWork(server, account, kind, body.prompt)),
        server,
      ),
    }),
  ],
  [
    /^(\w+) \/v1\/creation\/jobs\/([^/]+)(\/cancel)?$/,
    ({ account, parts: [method, id, cancels], server }) => {
      const job = account.jobs.find((one) => one.id === id && !one.deletedAt);
      if (!job) return { status: 404, body: {} };
      if (method === 'DELETE') job.deletedAt = server.now();
      // Asking for the status also guards the refund: a second cancellation finds "cancelled", and
      // a finished work "completed", and neither brings credits.
      if (cancels && ['queued', 'running'].includes(statusOf(job, server))) {
        job.cancelledAt = server.now();
        account.credits += PRICE;
      }
      return { body: describe(job, server) };
    },
  ],
  [
    /^GET \/v1\/publish-bridge\/publications$/,
    ({ account }) => ({ body: { items: account.publications } }),
  ],
  [
    /^POST \/v1\/publish-bridge\/publications$/,
    ({ account, body, once, server }) => ({
      body: once(() => {
        const publication = {
          content_id: server.nextId('c'),
          job_id: body.job_id,
          title: body.title,
          status: 'published' as const,
          published_at: new Date(server.now()).toISOString(),
        };
        account.publications.unshift(publication);
        // The same object as in the list, so a repeat under its key after a withdrawal shows
        // "withdrawn".
        return publication;
      }),
    }),
  ],
  [
    /^DELETE \/v1\/publish-bridge\/publications\/([^/]+)$/,
    ({ account, parts: [id] }) => {
      const publication = account.publications.find(({ content_id }) => content_id === id);
      if (!publication) return { status: 404, body: {} };
      publication.status = 'withdrawn';
      return { body: { ok: true } };
    },
  ],
];
