// Browsers of before 2026 may lack this interface; there the Back button leaves the page as ever.
const history = (): Navigation | undefined => window.navigation;

/** Marks the lower of two entries for the same page. */
const LOWER = 'lower';

/** Lets the browser's Back button close what is open instead of leaving the page. `close` answers whether it did. */
export function catchBrowserBack(close: () => boolean): () => void {
  const listen = (event: NavigateEvent) => {
    const { navigationType, userInitiated, destination, cancelable } = event;
    const at = history()?.currentEntry?.index ?? 0;
    // The router travels too, for reasons of its own.
    if (navigationType !== 'traverse' || !userInitiated || destination.index >= at) return;
    if (close()) {
      // A browser gives way once for each touch of the page.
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
