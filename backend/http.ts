import type { Context, Handler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Account } from './accounts.ts';
import type { Platform } from './platform.ts';

/** Answers the account that asks, and whoever is none of ours with a 401. */
export function asUser(
  { accounts }: Platform,
  answer: (account: Account, context: Context) => Response | Promise<Response>,
): Handler {
  return (context) => {
    const account = accounts.behind(context.req.header('authorization'));
    return account ? answer(account, context) : refuse(context, 401, 'Sign in first');
  };
}

/** The fields of a JSON body. A broken body reads as an empty one. */
export async function readBody(context: Context): Promise<Record<string, unknown>> {
  const body: unknown = await context.req.json().catch(() => null);
  return typeof body === 'object' && body !== null ? { ...body } : {};
}

/** As `readBody`, and what is no text is left out. */
export async function readTexts(context: Context): Promise<Record<string, string | undefined>> {
  const fields = Object.entries(await readBody(context));
  return Object.fromEntries(
    fields.flatMap(([name, value]) => (typeof value === 'string' ? [[name, value]] : [])),
  );
}

/** The envelope that the services put around what they found. */
export function found(context: Context, data: unknown) {
  return context.json({ ok: true, data });
}

export function refuse(context: Context, status: ContentfulStatusCode, error: string) {
  return context.json({ error }, status);
}
