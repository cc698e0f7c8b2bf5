interface PlainAnswer {
  status: number;
  text: string;
  /** Where it came from in the end, after redirects. */
  address: string;
  headers: Pick<Headers, 'get'>;
}

/**
 * Fetches without cookies or a token, so that the host doesn't learn who the user is. Rejects when the answer is not
 * complete in time.
 */
export async function plainFetch(
  address: string,
  timeoutMs: number,
  headers: Record<string, string> = {},
): Promise<PlainAnswer> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new Error('No answer in time'));
      controller.abort();
    }, timeoutMs);
  });
  try {
    return await Promise.race([timeout, exchange(address, headers, controller.signal)]);
  } finally {
    clearTimeout(timer);
  }
}

async function exchange(
  address: string,
  headers: Record<string, string>,
  signal: AbortSignal,
): Promise<PlainAnswer> {
  const response = await fetch(address, { headers, signal, credentials: 'omit' });
  const text = await response.text();
  return { status: response.status, text, address: response.url, headers: response.headers };
}
