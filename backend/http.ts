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

/** The same for what costs: however often it comes under one `Idempotency-Key`, it is carried out once. */
export function asPayer(platform: Platform, answer: Parameters<typeof asUser>[1]): Handler {
  return asUserOnce(platform, 'idempotency-key', answer);
}

/** Carries out once what comes several times with the same value of that header, and gives the first answer again. */
export function asUserOnce(
  platform: Platform,
  header: string,
  answer: Parameters<typeof asUser>[1],
): Handler {
  const answers = new Map<string, Promise<Response>>();
  return asUser(platform, async (account, context) => {
    const key = context.req.header(header);
    if (!key) return answer(account, context);
    const name = `${account.id} ${key}`;
    const known = await answers.get(name);
    // A refused request has done nothing, and may succeed the next time.
    if (known?.ok) return known.clone();
    const given = Promise.resolve(answer(account, context));
    answers.set(name, given);
    return (await given).clone();
  });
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
