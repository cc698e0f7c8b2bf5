const STARTS_RIGHT = /^[^\p{L}]*\p{Script=Arabic}/u;

/** A browser judges an empty input to run left to right, whatever its placeholder says. */
export function placeholderDirection(value: string | undefined, placeholder: string): object {
  return !value && STARTS_RIGHT.test(placeholder) ? { dir: 'rtl' } : {};
}
