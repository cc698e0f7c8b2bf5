import { HOST_APP_ID } from '@/kernel/env/app-id';
import { getHost, type ImHost } from './im-registry';
import { mountOrvantaImHost } from './orvanta-host';

let bound: ImHost | null = null;

export function bindImHost(host: ImHost): ImHost {
  bound = host;
  return host;
}

/** The assistant's host for the whole app, mounted at the first call if nobody has done it. */
export function getImHost(): ImHost {
  return bound ?? bindImHost(getHost(HOST_APP_ID) ?? mountOrvantaImHost());
}
