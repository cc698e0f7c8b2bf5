import type { Script } from 'node:vm';
import type { BrowserContext } from '@playwright/test';
import { createEngine } from './engine.ts';
import { createNetwork } from './network.ts';
import { installSystem, type Modules } from './system.ts';
import { createViews } from './views.ts';
import { createWebViews } from './web-views.ts';

interface Start {
  code: Script;
  browser: BrowserContext;
  /** Those parts of the phone that outlast the app. */
  modules: Modules;
  /** By which the app was opened. */
  link: string | null;
  onError(text: string): void;
}

/** The app, from its start until the phone ends it. */
export function startApp({ code, browser, modules, link, onError }: Start) {
  const engine = createEngine(onError);
  const pages = createWebViews(engine, browser);
  const views = createViews(engine, pages);
  installSystem(engine, link, { ...modules, ...createNetwork(engine), ...views.modules });
  engine.run(code);
  engine.call('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {} });
  return { ...views, pageOf: pages.pageOf, tell: engine.tell, end: engine.end };
}
