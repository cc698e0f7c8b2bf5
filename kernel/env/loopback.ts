export const LOOPBACK_HOSTS = ['127.0.0.1', 'localhost', '0.0.0.0', '::1', '[::1]'];
export const LOOPBACK_HOSTS_SET: ReadonlySet<string> = new Set(LOOPBACK_HOSTS);

const LOCAL_DEV_PORTS = {
  APP: 8081,
  BFF: 8221,
  VOKT: 8220,
  ANTOM: 8230,
  STRIPE: 8231,
  PAY: 8232,
  MINIO: 9000,
} as const;

/** For tools that run beside the app. @public */
export const LOCAL_DEV_URLS = {
  app: localUrl(LOCAL_DEV_PORTS.APP),
  bff: localUrl(LOCAL_DEV_PORTS.BFF),
  vokt: localUrl(LOCAL_DEV_PORTS.VOKT),
  antom: localUrl(LOCAL_DEV_PORTS.ANTOM),
  stripe: localUrl(LOCAL_DEV_PORTS.STRIPE),
  pay: localUrl(LOCAL_DEV_PORTS.PAY),
} as const;

/** Under which an emulator reaches the backend of the machine it runs on. */
export const EMULATOR_API_BASE_URL = `http://10.0.2.2:${LOCAL_DEV_PORTS.BFF}`;

const LOOPBACK_URL =
  /^https?:\/\/(?:127(?:\.\d{1,3}){3}|localhost|0\.0\.0\.0|\[::1\]|::1)(?::\d+)?(?:\/|$)/i;
const LOOPBACK_NETWORK = /^127(?:\.\d{1,3}){3}$/;
const NUMERIC_HOST = /^\d{1,3}(?:\.\d{1,3}){3}$/;
const NUMERIC_URL = /https?:\/\/\d{1,3}(?:\.\d{1,3}){3}/i;

export function isLoopbackHost(host: string | null | undefined): boolean {
  const name = (host ?? '').trim().toLowerCase().replace(/^\[/, '').replace(/\]$/, '');
  // A name that merely begins with "127." is not local: anybody can own one.
  return LOOPBACK_HOSTS_SET.has(name) || LOOPBACK_NETWORK.test(name);
}

export function isNumericOrLoopbackHost(host: unknown): boolean {
  if (typeof host !== 'string') return false;
  return isLoopbackHost(host) || NUMERIC_HOST.test(host.trim());
}

export function isLoopbackUrl(url: unknown): boolean {
  return typeof url === 'string' && LOOPBACK_URL.test(url.trim());
}

/** Points at somebody's own machine or network, where a phone finds nothing. */
export function isLocalLookingUrl(url: string): boolean {
  return (
    isLoopbackUrl(url) ||
    NUMERIC_URL.test(url) ||
    url.includes(`:${LOCAL_DEV_PORTS.BFF}`) ||
    url.includes(`:${LOCAL_DEV_PORTS.VOKT}`)
  );
}

function localUrl(port: number): string {
  return `http://127.0.0.1:${port}`;
}
