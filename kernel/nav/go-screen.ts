import { router } from 'expo-router';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { clearStage, expectRouteChange } from '@/kernel/stage/stage';
import { harmonyRouter } from './harmony-router';
import { pathOf } from './route-param';
import { returnToTabs } from './tab-group';
import { tabRouteForPath } from './tab-table';

export function navigateScreen(href: string): void {
  leaveStageForScreen(href);
  if (IS_HARMONY) harmonyRouter.navigate(href);
  else {
    if (isTab(href)) returnToTabs();
    navigateRoute(href);
  }
}

export function pushScreen(href: string): void {
  leaveStageForScreen(href);
  if (IS_HARMONY) harmonyRouter.push(href);
  else
    firstThatWorks(
      () => router.push(href),
      () => router.navigate(href),
    );
}

export function replaceScreen(href: string): void {
  leaveStageForScreen(href);
  replaceRoute(href);
}

/** Goes back, or to the fallback where a link opened the screen and nothing lies behind it. */
export function backScreen(fallback: string): void {
  leaveStageForScreen();
  if (!canGoBackScreen()) replaceRoute(fallback);
  else if (IS_HARMONY) harmonyRouter.back();
  else firstThatWorks(() => router.back());
}

export function canGoBackScreen(): boolean {
  if (IS_HARMONY) return harmonyRouter.canGoBack();
  try {
    return router.canGoBack();
  } catch {
    return false;
  }
}

/** Shows a value in the address of the current screen. */
export function markScreenParam(name: string, value: string): void {
  setScreenParam(name, value);
}

export function clearScreenParam(name: string): void {
  setScreenParam(name, undefined);
}

/** What every screen change begins with, for callers that change the route themselves. */
export function leaveStageForScreen(href?: string): void {
  dismissKeyboard();
  clearStage();
  // Announced last, so that a surface opened from now on survives the route change.
  expectRouteChange(href === undefined ? null : pathOf(href));
}

function navigateRoute(href: string): void {
  firstThatWorks(
    () => router.navigate(href),
    () => router.push(href),
  );
}

function replaceRoute(href: string): void {
  if (IS_HARMONY) harmonyRouter.replace(href);
  // The screen to replace goes together with all others above the tabs, so the tab is simply navigated to. The tab that
  // was there before stays a step on the way back.
  else if (isTab(href) && returnToTabs()) navigateRoute(href);
  else
    firstThatWorks(
      () => router.replace(href),
      () => router.navigate(href),
    );
}

function isTab(href: string): boolean {
  return tabRouteForPath(href) !== null;
}

function setScreenParam(name: string, value: string | undefined): void {
  if (IS_HARMONY) harmonyRouter.setParams({ [name]: value });
  else firstThatWorks(() => router.setParams({ [name]: value }));
}

/**
 * The router refuses everything until the first render is over, and a screen that a link opened may lead
 * on at once: such a call is made again right after. A caller could do nothing about a later failure.
 */
function firstThatWorks(...ways: (() => void)[]): void {
  if (!ways.some(works)) setTimeout(() => ways.some(works), 0);
}

function works(way: () => void): boolean {
  try {
    way();
    return true;
  } catch {
    return false;
  }
}
