/*
 * Takes orders for works, charges for them and tells how far they have come. The jobs themselves
 * live in platform.jobs; the routes find one by the user's name and its id, act on it and describe
 * it as it stands at that moment. An order passes the checks, then the search for an earlier one
 * with the same key, then the purse, and only then becomes a job.
 */
import { createHash } from 'node:crypto';
import { type Context, Hono } from 'hono';
import type { Job } from '../creation-jobs.ts';
import { asUser, found, readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';
import { TASK_PRICES } from '../products.ts';

const JOBS = '/v1/creation/jobs';
/** By kind, the line of the price list that it is charged by. */
const TASKS: Readonly<Record<string, string>> = {
  music: 'music_creation',
  visual: 'image_generation',
  video: 'video_manga',
  manga: 'manga_creation',
  podcast: 'music_creation',
  text: 'text_writing',
  code: 'code_generation',
  analysis: 'analysis_notes',
};

/** The works that the platform makes. A wish with the word "fail" fails. */
export function creation(platform: Platform): Hono {
  const service = new Hono();
  const { jobs } = platform;

  const describe = (job: Job, context: Context) => {
    const { id, kind, prompt } = job;
    // Status and progress are asked for at each description and not read from the job. They decide
    // what is added: an artifact once completed, for code also the address of the app, and an
    // error code once failed.
    const { status, progress, createdAt, updatedAt } = jobs.look(job);
    const { origin } = new URL(context.req.url);
    return {
      job_id: `job_${id}`,
      kind,
      status,
      prompt,
      progress,
      created_at: createdAt,
      updated_at: updatedAt,
      ...(status === 'completed' && kind === 'code' && appOf(id, origin)),
      ...(status === 'completed' && { artifact: artifactOf(job) }),
      ...(status === 'failed' && { error_code: 'generation_failed' }),
    };
  };

  // Shared by cancel, retry and delete. The job is looked up under the caller's own name, so an id
  // that isn't found there ends in 404 before anything changes. The answer is built after the
  // change and shows its result; for delete it describes the job object that is still at hand.
  const withJob = (change: (job: Job) => void) =>
    asUser(platform, ({ username }, context) => {
      const job = jobs.find(username, context.req.param('id'));
      if (!job) return refuse(context, 404, 'No such job');
      change(job);
      return found(context, describe(job, context));
    });

  service.get(
    JOBS,
    asUser(platform, ({ username }, context) => {
      const items = jobs.of(username).map((job) => describe(job, context));
      // The tag is a hash of the whole list, so any new progress or status changes it. A client
      // that asks again with the tag it was given gets an empty 304 as long as the list is the
      // same. The quotes belong to the tag and are compared with it.
      const etag = `"${createHash('sha1').update(JSON.stringify(items)).digest('hex')}"`;
      if (context.req.header('if-none-match') === etag) return context.body(null, 304);
      context.header('etag', etag);
      return found(context, { items });
    }),
  );

  // A guest may ask too, and has none.
  service.get(`${JOBS}/:id`, (context) => {
    const account = platform.accounts.behind(context.req.header('authorization'));
    const job = account && jobs.find(account.username, context.req.param('id'));
    if (!job) return found(context, null);
    // Comes before the description, so that the answer already shows what it changes. The list
    // route describes jobs without this call.
    jobs.begin(job);
    return found(context, describe(job, context));
  });

  service.post(
    '/v1/creation/:kind/jobs',
    asUser(platform, async (account, context) => {
      const { username } = account;
      const kind = context.req.param('kind') ?? '';
      const { prompt = '', idempotency_key: key } = await readTexts(context);
      const task = TASKS[kind];
      if (!task || !prompt.trim()) return refuse(context, 400, 'Nothing to make');
      // A request sent again with the same key gets the job that it started the first time. This
      // has to stand before the payment, or the repetition would be charged too.
      const known = jobs.startedBy(username, key);
      if (known) return found(context, describe(known, context));
      // The price list is searched by the task and not by the kind: a podcast is charged as
      // music_creation. A task without a line there costs 0.
      const price = TASK_PRICES.find(([id]) => id === task)?.[1] ?? 0;
      if (!platform.purses.move(account, 'debit', price, task)) {
        return refuse(context, 402, 'There are not enough credits');
      }
      const job = jobs.start(username, kind, prompt, key);
      // The key has to be built just as in appOf, which gives the client the address of the
      // finished app.
      if (kind === 'code') platform.shelf.built.set(`app_${job.id}`, prompt);
      return found(context, describe(job, context));
    }),
  );

  service.post(
    `${JOBS}/:id/cancel`,
    withJob((job) => jobs.cancel(job)),
  );
  service.post(
    `${JOBS}/:id/retry`,
    withJob((job) => jobs.retry(job)),
  );
  service.delete(
    `${JOBS}/:id`,
    withJob((job) => jobs.delete(job)),
  );
  return service;
}

/**
 * The id has no prefix here, so the folder is its first two characters: 5f6a7b opens at
 * /apps/5f/app_5f6a7b/v1/index.html. The catalog cuts the same two out of the prefixed id.
 */
function appOf(id: string, origin: string) {
  return {
    app_id: `app_${id}`,
    open_url: `${origin}/apps/${id.slice(0, 2)}/app_${id}/v1/index.html`,
  };
}

/**
 * The addresses of covers and media are made from the job's id alone and carry no origin, unlike
 * open_url. Which fields there are besides title and summary depends on the kind.
 */
function artifactOf({ id, kind, title, prompt }: Job): object {
  const cover = `/covers/${id}.png`;
  const words = { title, summary: prompt.slice(0, 200) };
  switch (kind) {
    case 'music':
    case 'podcast':
      return {
        ...words,
        audio_url: `/media/${id}.wav`,
        cover_url: cover,
        content_type: 'audio/wav',
      };
    case 'video':
      return {
        ...words,
        video_url: `/media/${id}.webm`,
        cover_url: cover,
        content_type: 'video/webm',
      };
    case 'visual':
      return { ...words, image_url: cover, content_type: 'image/png' };
    case 'manga':
      return { ...words, cover_url: cover, panels: PANELS, panel_count: PANELS.length };
    // The address of the app is added by describe, so the words are enough.
    case 'code':
      return words;
    default:
      // Text and analysis end up here. A full stop at the end of the wish is dropped, since the
      // sentence brings its own: "A poem." becomes "A poem. And so it was written, line by line."
      return {
        ...words,
        body: `${title}\n\n${prompt.replace(/[.。]$/, '')}. And so it was written, line by line.`,
      };
  }
}

const PANELS = [
  { caption: 'Dawn', scene: 'A pier in the fog, a ferry far out' },
  { caption: 'Too late!', scene: 'A cat runs along the planks' },
  { caption: 'Well then', scene: 'The cat sits down and looks at the sea' },
  { caption: 'There is always the next one', scene: 'A second ferry comes out of the fog' },
];
