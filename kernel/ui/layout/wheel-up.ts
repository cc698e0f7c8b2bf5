/** A phone has no wheel. */
export function onWheelUp(_run: () => void): object {
  return {};
}
