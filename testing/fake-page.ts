import { runInNewContext } from 'node:vm';
import { dispatchCapability } from '@/kernel/system';
import { cleanupAppCapabilities } from '@/kernel/system/capability-registry';

interface PageWindow {
  __voktSystemCallback__(requestId: string, result: unknown): void;
  __voktStreamCallback__(listenerId: string, event: unknown): void;
}

/**
 * The running page of a micro-app: what the app sends into it is run there, as a web view would. It is one that the app
 * itself has made, unless a test says otherwise.
 */
export function openPage(appId: string, isOwnPage = true) {
  const waiting = new Map<string, (result: unknown) => void>();
  const events: [listenerId: string, event: unknown][] = [];
  const window: PageWindow & EventTarget = Object.assign(new EventTarget(), {
    __voktSystemCallback__: (requestId, result) => waiting.get(requestId)?.(result),
    __voktStreamCallback__: (listenerId, event) => events.push([listenerId, event]),
  } satisfies PageWindow);
  const injectJavaScript = (script: string) => {
    runInNewContext(script, { window, console, CustomEvent });
  };
  const user = { userId: 'ana', username: 'ana', tenant_id: '', signedIn: true };

  return {
    window,
    events,
    ask(type: string, payload?: object): Promise<unknown> {
      const requestId = `${waiting.size}`;
      return new Promise((resolve) => {
        waiting.set(requestId, resolve);
        const request = { type, requestId, payload };
        const page = { current: { injectJavaScript } };
        void dispatchCapability(request, page, appId, user, isOwnPage);
      });
    },
    leave: () => cleanupAppCapabilities(appId),
  };
}
