/** The user's own hand. What the receiver does itself is never trusted, and so never counts. */
export function watchTouches(onTouch: () => void): void {
  const hear = (event: Event) => {
    if (event.isTrusted) onTouch();
  };
  for (const type of ['pointerdown', 'keydown']) {
    window.addEventListener(type, hear, { capture: true, passive: true });
  }
}
