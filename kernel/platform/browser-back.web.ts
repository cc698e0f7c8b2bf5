// Browsers of before 2026 may lack this interface; there the Back button leaves the page as ever.
const history = (): Navigation | undefined => window.navigation;

/** Marks the lower one of two entries in the browser's history that stand for the same page. */
const LOWER = 'lower';

/** Lets the browser's Back button close what is open instead of leaving the page. `close` answers whether it did. */
export function catchBrowserBack(close: () => boolean): () => void {
  const listen = (event: NavigateEvent) => {
    const { navigationType, userInitiated, destination, cancelable } = event;
    const at = history()?.currentEntry?.index ?? 0;
    // The router moves through the history too, for reasons of its own.
    if (navigationType !== 'traverse' || !userInitiated || destination.index >= at) return;
    if (close()) {
      // After each touch of the page, a browser lets the app stop it only once.
      if (cancelable) event.preventDefault();
    } else if (destination.getState() === LOWER) {
      history()?.addEventListener('currententrychange', () => window.history.back(), {
        once: true,
      });
    }
  };
  history()?.addEventListener('navigate', listen);
  return () => history()?.removeEventListener('navigate', listen);
}

/**
 * For whatever opens over the page. Back can be caught only on its way to another page of the app: where there is none
 * before this one, it gets a second entry.
 */
export function coverPage(): void {
  const entries = history()?.entries() ?? [];
  const at = history()?.currentEntry?.index;
  if (at === undefined || entries[at - 1]?.sameDocument) return;
  history()?.updateCurrentEntry({ state: LOWER });
  window.history.pushState(window.history.state, '');
}
