import { setTimeout as wait } from 'node:timers/promises';
import type { Script } from 'node:vm';
import type { BrowserContext } from '@playwright/test';
import { startApp } from './host/app.ts';
import { createNotices } from './host/notices.ts';
import { createStorage } from './host/storage.ts';
import { createStore } from './host/store.ts';
import type { View } from './host/views.ts';

interface Options {
  code: Script;
  browser: BrowserContext;
  onError(text: string): void;
}

/** A whole label or text, or a part of one. */
type Words = string | RegExp;

/** A busy machine is slow; who finds what they look for does not wait for it. */
const PATIENCE_MS = 20_000;

export type Phone = ReturnType<typeof createPhone>;

/** A phone that has the app, and what the person does who holds it. */
export function createPhone({ code, browser, onError }: Options) {
  const storage = createStorage();
  const store = createStore();
  const notices = createNotices();
  let isInBackground = false;
  const DeviceEventManager = {
    /** The app has no use for the back key. */
    invokeDefaultBackPressHandler() {
      isInBackground = true;
    },
  };
  const modules = {
    ...storage.modules,
    ...store.modules,
    ...notices.modules,
    DeviceEventManager,
  };
  const start = (link: string | null) => startApp({ code, browser, modules, link, onError });
  let app: ReturnType<typeof start> | null = null;

  function running() {
    if (!app) throw new Error('The app is not open');
    return app;
  }

  /** Of several that fit the one on top. */
  async function find(what: string, words: Words, fits: (view: View) => unknown = () => true) {
    for (const end = Date.now() + PATIENCE_MS; Date.now() < end; ) {
      // No hand is faster, and the app has time for what it was told before.
      await wait(50);
      const found = running()
        .inFront()
        .findLast((view) => fits(view) && isCalled(view, words));
      if (found) return found;
    }
    const there = running().inFront().map(nameOf).filter(Boolean).join(' | ');
    throw new Error(`No ${what} ${words} came. In front is: ${there}`);
  }

  return {
    secrets: storage.secrets,
    purchases: store.purchases,
    /** Opens the app, by a link if there is one. */
    open(link: string | null = null) {
      app = start(link);
    },
    /** What the system does when it needs the memory. */
    end() {
      app?.end();
      app = null;
    },
    async see(words: Words) {
      await find('text', words);
    },
    async press(words: Words) {
      const button = await find('button', words, isEnabledButton);
      running().fire(button, 'topClick');
    },
    async write(words: Words, text: string) {
      const field = await find('field', words, ({ kind }) => kind === 'AndroidTextInput');
      running().fire(field, 'topChange', { text, eventCount: 1 });
    },
    /** The page of the web view with this label. */
    async page(words: Words) {
      const view = await find('web view', words, ({ kind }) => kind === 'RNCWebView');
      return running().pageOf(view);
    },
    pressBack() {
      const { inFront, fire, tell } = running();
      const [front] = inFront();
      if (front?.kind === 'ModalHostView') fire(front, 'topRequestClose');
      else tell('hardwareBackPress');
    },
    openByNotice(title: string) {
      notices.tap(title);
      app = start(null);
    },
    isInBackground: () => isInBackground,
  };
}

function isEnabledButton({ props: { onClick, accessibilityState } }: View): boolean {
  return Boolean(onClick) && !accessibilityState?.disabled;
}

/** What a screen reader says: of a button without a label all the words inside. */
function nameOf(view: View): string {
  const { text, accessibilityLabel, placeholder, onClick } = view.props;
  if (view.kind === 'RCTRawText') return String(text);
  return String(accessibilityLabel ?? placeholder ?? (onClick ? wordsIn(view) : ''));
}

function wordsIn({ children }: View): string {
  return children
    .map((child) => nameOf(child) || wordsIn(child))
    .filter(Boolean)
    .join(' ');
}

function isCalled(view: View, words: Words): boolean {
  const name = nameOf(view);
  return typeof words === 'string' ? name === words : words.test(name);
}
