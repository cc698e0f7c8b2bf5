import {
  buildInjectedReceiver,
  type ReceiverConfig,
  toInjectedMessage,
} from '@/kernel/ghost/receiver/embed-receiver';
import type { GhostWireDriver } from '@/kernel/ghost/run/run-types';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { createWireDriver, type WireDriverConfig } from './wire-driver';
import type { GhostWireTransport } from './wire-messages';

/** A web view's handle, which is empty while there is no page. */
interface GhostWebView {
  readonly current: { injectJavaScript(script: string): void; reload?(): void } | null;
}

interface PageEvent {
  nativeEvent: { data: unknown };
}

export interface WebViewWire {
  transport: GhostWireTransport;
  /** To be called with every message of the page. */
  handleMessage(event: PageEvent): void;
}

/** Messages hold what is typed for the user, so none is ever logged. */
export function createWebViewWireTransport(webView: GhostWebView): WebViewWire {
  const said = createBroadcast<unknown>();
  return {
    transport: {
      send: (message) => webView.current?.injectJavaScript(toInjectedMessage(message)),
      subscribe: (listener) => said.subscribe((raw) => listener(raw)),
    },
    handleMessage({ nativeEvent: { data } }) {
      if (data) said.emit(data);
    },
  };
}

interface AppGhostDriverOptions
  extends Pick<WireDriverConfig, 'timeoutMs' | 'handshakeMs' | 'hostCaps' | 'record'> {
  receiverConfig?: ReceiverConfig;
}

interface AppGhostDriver {
  driver: GhostWireDriver;
  handleMessage: WebViewWire['handleMessage'];
  /** Has to run before the page's content loads. */
  receiverScript: string;
}

/** All that a screen with a page of its own needs to let the ghost drive it. */
export function createAppGhostDriver(
  webView: GhostWebView,
  { receiverConfig = { mode: 'demo' }, ...options }: AppGhostDriverOptions = {},
): AppGhostDriver {
  const { transport, handleMessage } = createWebViewWireTransport(webView);
  const driver = createWireDriver({
    ...options,
    transport,
    reload: () => webView.current?.reload?.(),
  });
  return { driver, handleMessage, receiverScript: buildInjectedReceiver(receiverConfig) };
}
