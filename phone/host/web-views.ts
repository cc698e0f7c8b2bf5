import type { BrowserContext, Page } from '@playwright/test';
import type { Engine } from './engine.ts';
import type { Fire, View } from './views.ts';

interface Source {
  uri?: string;
  html?: string;
  baseUrl?: string;
}

export type WebViews = ReturnType<typeof createWebViews>;

/** Each web view is a real page, in a browser beside the app. */
export function createWebViews(engine: Engine, browser: BrowserContext) {
  const pages = new Map<number, Promise<Page>>();

  async function open(view: View, fire: Fire): Promise<Page> {
    const { newSource, messagingModuleName } = view.props;
    const { injectedJavaScriptBeforeContentLoaded: first, injectedJavaScript: last } = view.props;
    const page = await browser.newPage();
    await page.exposeFunction('tellApp', (data: string) => {
      const nativeEvent = { url: new URL(page.url()).origin, data };
      engine.call('RNCWebViewMessagingModule', 'onMessage', { nativeEvent, messagingModuleName });
    });
    // The app feels a finger on the view before the page does.
    await page.exposeFunction('touchApp', (event: string) => fire(view, event, touchOf(view)));
    await page.addInitScript(
      `window.ReactNativeWebView = { postMessage: tellApp };
       addEventListener('pointerdown', () => touchApp('topTouchStart'), true);
       addEventListener('pointerup', () => touchApp('topTouchEnd'), true);
       ${first}`,
    );
    const { uri, html: body, baseUrl = '' } = newSource as Source;
    if (body)
      await page.route(baseUrl, (route) => route.fulfill({ contentType: 'text/html', body }));
    await page.goto(uri ?? baseUrl);
    await page.evaluate(String(last));
    fire(view, 'topLoadingStart', { url: page.url() });
    fire(view, 'topLoadingFinish', { url: page.url() });
    return page;
  }

  return {
    /** Opens and closes pages, so that each web view among these has one. */
    show(shown: View[], fire: Fire) {
      const views = shown.filter(({ kind }) => kind === 'RNCWebView');
      for (const view of views) {
        if (pages.has(view.tag)) continue;
        const page = open(view, fire);
        page.catch(endsWithTest);
        pages.set(view.tag, page);
      }
      for (const [tag, page] of pages) {
        if (views.some((view) => view.tag === tag)) continue;
        pages.delete(tag);
        page.then((left) => left.close()).catch(endsWithTest);
      }
    },
    /** What the app wants of a view. */
    command({ tag }: View, name: string, [script]: unknown[]) {
      if (name !== 'injectJavaScript') return;
      const page = pages.get(tag);
      page?.then((ready) => ready.evaluate(String(script))).catch(endsWithTest);
    },
    pageOf: ({ tag }: View) => pages.get(tag) ?? Promise.reject(new Error('No page is open')),
  };
}

function touchOf({ tag: target }: View): object {
  const touch = { target, identifier: 0, pageX: 0, pageY: 0, timestamp: Date.now() };
  return { ...touch, touches: [touch], changedTouches: [touch] };
}

/** A page closes with its test, whatever it is at. Who waits for it hears of a failure all the same. */
function endsWithTest() {}
