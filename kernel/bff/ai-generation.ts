import { ask } from '@/kernel/net/ask';
import { fieldOf, recordOf, textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';

// What the platform's models make on request. The answers come without a wrapper, some of their fields in `artifact`.

const GENERATE_PATH = '/public/v1/ai/generate';
const JOBS_PATH = '/public/v1/ai/jobs';
/** A picture takes longer than an ordinary answer. */
const TIMEOUT_MS = 60_000;

interface ImageWish {
  prompt: string;
  aspectRatio: string;
  style: string;
  width?: number;
  height?: number;
}

interface MusicWish {
  prompt: string;
  lyrics?: string;
  genre: string;
  /** In seconds. */
  duration: number;
  instrumental: boolean;
}

interface MicroAppWish {
  prompt: string;
  themeColor: string;
  needDatabase: unknown;
  tenantId: string;
  userId: string;
}

/** Either field may be empty, and both are when nothing was made. */
export function generateImage({ aspectRatio, ...wish }: ImageWish) {
  return generate('visual', { ...wish, aspect_ratio: aspectRatio }, (answer) => ({
    url: madeText(answer, 'media_url') || wordOf(answer, 'url'),
    base64: madeText(answer, 'b64_json'),
    model: wordOf(answer, 'model'),
  }));
}

export function describeImage(imageUri: string, prompt: string) {
  return generate('analysis', { image_uri: imageUri, prompt }, (answer) => ({
    text: wordOf(answer, 'text', 'description', 'result'),
    tags: isRecord(answer) && Array.isArray(answer.tags) ? answer.tags : [],
  }));
}

/** Gives the id of the job that makes the video; empty when none was begun. */
export function startVideo(prompt: string, duration: number, style?: string) {
  return generate('video', { prompt, duration, style }, (answer) =>
    wordOf(answer, 'job_id', 'task_id', 'jobId'),
  );
}

export function readVideo(jobId: string) {
  return ask(`${JOBS_PATH}/${encodeURIComponent(jobId)}`, (answer) => ({
    status: wordOf(answer, 'status'),
    url: madeText(answer, 'media_url'),
    progress: fieldOf(answer, 'progress', (value) => value ?? null),
  }));
}

/** Without an address nothing was made. */
export function generateMusic(wish: MusicWish) {
  return generate('music', wish, (answer) => ({
    url: madeText(answer, 'media_url') || wordOf(answer, 'audio_url', 'url'),
    format: wordOf(answer, 'format'),
  }));
}

export function generateMicroApp(wish: MicroAppWish) {
  const body = {
    prompt: wish.prompt,
    theme_color: wish.themeColor,
    need_database: wish.needDatabase,
    tenant_id: wish.tenantId,
    user_id: wish.userId,
  };
  return generate('code', body, (answer) => ({
    html: madeText(answer, 'html'),
    appId: wordOf(answer, 'app_id', 'job_id'),
    title: wordOf(answer, 'title'),
  }));
}

function generate<T extends object | string>(
  kind: string,
  body: object,
  read: (answer: unknown) => T,
): Promise<Result<T>> {
  return ask({ path: `${GENERATE_PATH}/${kind}`, body, timeoutMs: TIMEOUT_MS }, read);
}

function wordOf(answer: unknown, ...keys: string[]): string {
  return textOf(answer, keys) ?? '';
}

function madeText(answer: unknown, key: string): string {
  return wordOf(answer, key) || wordOf(recordOf(answer, 'artifact'), key);
}
