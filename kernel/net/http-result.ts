import { parseJson } from './parse-json';
import { isRecord } from './values';

/** Why no answer came. */
export type HttpTransport = 'network' | 'timeout' | 'cancelled';

export interface HttpSuccess {
  ok: true;
  status: number;
  /** The parsed JSON, or the text of a body that is none; null for "not modified". */
  data: unknown;
  headers: Pick<Headers, 'get'>;
}

export interface HttpFailure {
  ok: false;
  /** 0 when no answer came. */
  status: number;
  error: string;
  transport?: HttpTransport;
}

export type HttpResult = HttpSuccess | HttpFailure;

const NOT_MODIFIED = 304;
const ERROR_FIELDS = ['error', 'message', 'detail'];

export function noAnswer(transport: HttpTransport): HttpFailure {
  return { ok: false, status: 0, error: 'network', transport };
}

export function readAnswer(status: number, headers: Headers, text: string): HttpResult {
  if (status === NOT_MODIFIED) return { ok: true, status, data: null, headers };
  const body = parseJson(text);
  if (status >= 200 && status < 300) {
    return { ok: true, status, data: body === undefined ? text : body, headers };
  }
  return { ok: false, status, error: errorIn(body) };
}

/** What the server gives as the reason; "http" for none. */
export function errorIn(body: unknown): string {
  const fields = isRecord(body) ? ERROR_FIELDS.map((field) => body[field]) : [body];
  return fields.find((field) => typeof field === 'string' && field !== '')?.toString() ?? 'http';
}
