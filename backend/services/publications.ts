import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { asUser, found, readBody, refuse } from '../http.ts';
import type { Platform, Publication } from '../platform.ts';

const PUBLICATIONS = '/v1/publish-bridge/publications';
const YEAR_MS = 365 * 86_400_000;

interface GivenPublication {
  content_id: string;
  job_id: string;
  title: string;
  summary?: string;
  kind?: string;
  status: 'pending' | 'published' | 'withdrawn';
}

/** What people have published of their works. */
export function publications(platform: Platform): Hono {
  const service = new Hono();
  const all = platform.publications;
  let given: GivenPublication[] = [];
  const wish = platform.wishes('publications', {
    /** How long a new one is held back before everybody sees it. */
    pendingSeconds: 0,
    /** Ana's, in front of the others. Given again, they take the place of those before. */
    get given() {
      return given;
    },
    set given(rows) {
      const before = new Set(given.map(({ content_id }) => content_id));
      const others = all.filter(({ contentId }) => !before.has(contentId));
      given = rows;
      all.splice(0, all.length, ...rows.map(ofAna), ...others);
    },
  });

  const ofUser = (username: string) => all.filter((item) => item.username === username);

  service.get(
    PUBLICATIONS,
    asUser(platform, ({ username }, context) =>
      found(context, { items: ofUser(username).map(describe) }),
    ),
  );

  service.post(
    PUBLICATIONS,
    asUser(platform, async ({ username }, context) => {
      const { job_id, title, kind, summary, cover_url, ...more } = await readBody(context);
      const jobId = textOf(job_id);
      const name = textOf(title);
      if (!jobId || !name) return refuse(context, 400, 'Nothing to publish');
      const key = context.req.header('idempotency-key') ?? randomUUID();
      // A withdrawn one gives its key back: the work may be published again.
      const known = ofUser(username).find((item) => item.key === key && !item.withdrawn);
      if (known) return found(context, describe(known));
      const publication: Publication = {
        username,
        key,
        contentId: `c_${randomUUID().slice(0, 8)}`,
        jobId,
        title: name,
        kind: textOf(kind),
        summary: textOf(summary),
        coverUrl: textOf(cover_url),
        more,
        publishedAt: Date.now() + wish.pendingSeconds * 1000,
        withdrawn: false,
      };
      all.unshift(publication);
      return found(context, describe(publication));
    }),
  );

  service.delete(
    `${PUBLICATIONS}/:id`,
    asUser(platform, ({ username }, context) => {
      const id = context.req.param('id');
      const publication = ofUser(username).find(({ contentId }) => contentId === id);
      if (!publication) return refuse(context, 404, 'No such publication');
      publication.withdrawn = true;
      return context.body(null, 204);
    }),
  );
  return service;
}

function describe({ contentId, jobId, title, kind, summary, ...rest }: Publication): object {
  const isLive = rest.publishedAt <= Date.now();
  const { media_url, prompt, panels } = rest.more ?? {};
  return {
    content_id: contentId,
    job_id: jobId,
    title,
    status: rest.withdrawn ? 'withdrawn' : isLive ? 'published' : 'pending',
    kind,
    summary,
    cover_url: rest.coverUrl,
    media_url,
    prompt,
    ai_generation: prompt || panels ? { prompt, panels } : undefined,
    ...(isLive && { published_at: new Date(rest.publishedAt).toISOString() }),
  };
}

function ofAna({ content_id, job_id, status, ...told }: GivenPublication): Publication {
  return {
    ...told,
    username: 'ana',
    key: `publish-${job_id}`,
    contentId: content_id,
    jobId: job_id,
    publishedAt: Date.now() + (status === 'pending' ? YEAR_MS : 0),
    withdrawn: status === 'withdrawn',
  };
}

function textOf(value: unknown): string | undefined {
  return (typeof value === 'string' && value.trim()) || undefined;
}
