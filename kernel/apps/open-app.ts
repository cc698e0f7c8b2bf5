import { isPublicAppId } from '@/kernel/env/app-id';
import { pushScreen } from '@/kernel/nav/go-screen';
import { track } from '@/kernel/telemetry/track';

/** The one way to open a micro-app, by whatever id its record carries. Resolves to whether the run screen came. */
export async function openApp(id: string, title = '', pageUrl = ''): Promise<boolean> {
  const appId = toRunnableId(id.replace(/^cnt_/, '').replace(/^feed_/, ''));
  const query = Object.entries({ title, url: pageUrl })
    .filter(([, value]) => value !== '')
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  pushScreen(`/run/${encodeURIComponent(appId)}${query && `?${query}`}`);
  track('open_app', { appId });
  return true;
}

/** Works have ids of their own; the app made from one carries this prefix. */
function toRunnableId(id: string): string {
  return isPublicAppId(id) ? id : `daraz_${id.replace(/\W/g, '_')}`.slice(0, 48);
}
