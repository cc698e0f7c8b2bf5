import { runInNewContext } from 'node:vm';
import { dispatchCapability } from '@/kernel/system';
import { cleanupAppCapabilities } from '@/kernel/system/capability-registry';

interface PageWindow {
  __voktSystemCallback__(requestId: string, result: unknown): void;
  __voktStreamCallback__(listenerId: string, event: unknown): void;
}

/** The running page of a micro-app: what the app sends into it is run there, as a web view would. */
export function openPage(appId: string) {
  const waiting = new Map<string, (result: unknown) => void>();
  const events: [listenerId: string, event: unknown][] = [];
  const window: PageWindow = {
    __voktSystemCallback__: (requestId, result) => waiting.get(requestId)?.(result),
    __voktStreamCallback__: (listenerId, event) => events.push([listenerId, event]),
  };
  const injectJavaScript = (script: string) => {
    runInNewContext(script, { window, console });
  };
  const user = { userId: 'ana', username: 'ana', tenant_id: '', signedIn: true };

  return {
    events,
    ask(type: string, payload?: object): Promise<unknown> {
      const requestId = `${waiting.size}`;
      return new Promise((resolve) => {
        waiting.set(requestId, resolve);
        const request = { type, requestId, payload };
        void dispatchCapability(request, { current: { injectJavaScript } }, appId, user);
      });
    },
    leave: () => cleanupAppCapabilities(appId),
  };
}
