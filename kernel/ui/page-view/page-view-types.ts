import type { Ref } from 'react';

/** A page as text, or the place that it is loaded from. */
export type PageSource =
  | {
      html: string;
      /** What its own addresses go on from, and whose storage it has. */
      baseUrl: string;
    }
  | {
      uri: string;
      /** The fields of a form that is sent there, encoded. */
      form?: string;
    };

/** What a page may take up by the browser's own means. */
export type CaptureKind = 'microphone' | 'camera';

/** Reaches the page, as far as there is one. */
export interface PageViewHandle {
  injectJavaScript(script: string): void;
  /**
   * Lets the page that is shown now use the microphone or the camera. Missing in a browser, which decides by itself.
   */
  allowCapture?(kind: CaptureKind): void;
}

/**
 * A web page with a way to talk to it: the page finds `window.ReactNativeWebView.postMessage`. What it shows and the
 * script that comes with it are taken when it is mounted; give it another `key` for another page.
 */
export interface PageViewProps {
  ref?: Ref<PageViewHandle>;
  source: PageSource;
  /** What the page is, for those who do not see it. */
  label: string;
  /** Runs before the page's own scripts, and again once the page has loaded. */
  script: string;
  /** Whether the page may go there. It is heard only from where it may be. */
  mayOpen: (address: string) => boolean;
  /** The page wants to go where it may not. */
  onLeave?: (address: string) => void;
  /** Asks for the page as it is now. */
  isFresh: boolean;
  /** Names what the page keeps, in a browser: there its frame has no storage of its own. */
  storageName: string;
  /** Stands in place of a page that did not load, when nobody knows why. */
  failureText: string;
  onMessage: (message: string) => void;
  /** Somebody has touched the page: no script of it can bring that about. */
  onTouch?: () => void;
  onLoad: () => void;
  onFail: () => void;
}
