import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** The texts of a JSON body; what is no text is left out, and a broken body reads as an empty one. */
export async function readBody(context: Context): Promise<Record<string, string | undefined>> {
  const body: unknown = await context.req.json().catch(() => null);
  if (typeof body !== 'object' || body === null) return {};
  return Object.fromEntries(Object.entries(body).filter(([, value]) => typeof value === 'string'));
}

export function refuse(context: Context, status: ContentfulStatusCode, error: string) {
  return context.json({ error }, status);
}
