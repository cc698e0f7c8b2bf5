/**
 * Reports touches by the user. Events that the receiver makes itself are not "trusted" by the browser, so they don't
 * count.
 */
export function watchTouches(onTouch: () => void): void {
  const hear = (event: Event) => {
    if (event.isTrusted) onTouch();
  };
  for (const type of ['pointerdown', 'keydown']) {
    window.addEventListener(type, hear, { capture: true, passive: true });
  }
}
