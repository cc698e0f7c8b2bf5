import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { asUser, found, readTexts, refuse } from '../http.ts';
import type { Platform, Publication } from '../platform.ts';

const PUBLICATIONS = '/v1/publish-bridge/publications';

/** What people have published of their works. */
export function publications(platform: Platform): Hono {
  const service = new Hono();
  // How long a new one is held back before everybody sees it.
  const wish = platform.wishes('publications', { pendingSeconds: 0 });
  const all = platform.publications;

  const ofUser = (username: string) => all.filter((item) => item.username === username);

  service.get(
    PUBLICATIONS,
    asUser(platform, ({ username }, context) =>
      found(context, { items: ofUser(username).map(describe) }),
    ),
  );

  service.get(
    `${PUBLICATIONS}/metrics`,
    asUser(platform, ({ username }, context) => {
      const live = ofUser(username).filter(({ withdrawn }) => !withdrawn).length;
      return found(context, {
        total_views: live * 12,
        total_likes: live * 3,
        total_comments: live,
        total_shares: 0,
        total_bookmarks: live * 2,
        total_publications: live,
      });
    }),
  );

  service.post(
    PUBLICATIONS,
    asUser(platform, async ({ username }, context) => {
      const { job_id: jobId, title, kind, summary, cover_url: coverUrl } = await readTexts(context);
      if (!jobId || !title?.trim()) return refuse(context, 400, 'Nothing to publish');
      const key = context.req.header('idempotency-key') ?? randomUUID();
      // A withdrawn one gives its key back: the work may be published again.
      const known = ofUser(username).find((item) => item.key === key && !item.withdrawn);
      if (known) return found(context, describe(known));
      const publication: Publication = {
        username,
        key,
        contentId: `c_${randomUUID().slice(0, 8)}`,
        jobId,
        title,
        kind,
        summary,
        coverUrl,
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
  return {
    content_id: contentId,
    job_id: jobId,
    title,
    status: rest.withdrawn ? 'withdrawn' : isLive ? 'published' : 'pending',
    kind,
    summary,
    cover_url: rest.coverUrl,
    ...(isLive && { published_at: new Date(rest.publishedAt).toISOString() }),
  };
}
