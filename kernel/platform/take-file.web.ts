import type { TakenFile, TakeRequest } from './taken-file';

/** Fetches a file into the page's memory, for a picture or for `shareFile`: a browser has no place to name. */
export async function takeFile({ url, headers }: TakeRequest): Promise<TakenFile> {
  try {
    const answer = await fetch(url, { headers, credentials: 'omit' });
    const blob = await answer.blob();
    const uri = URL.createObjectURL(blob);
    return {
      ok: true,
      uri,
      status: answer.status,
      mime: blob.type,
      size: blob.size,
      header: (name) => answer.headers.get(name),
      rename: async () => uri,
      release: () => URL.revokeObjectURL(uri),
    };
  } catch (error) {
    return { ok: false, reason: (error instanceof Error && error.message) || null };
  }
}
