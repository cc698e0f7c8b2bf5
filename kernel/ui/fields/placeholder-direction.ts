/** A phone lays out a placeholder by its own letters. */
export function placeholderDirection(_value: string | undefined, _placeholder: string): object {
  return {};
}
