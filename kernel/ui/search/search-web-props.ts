/** A browser's landmark around a search; phones know none, and a tap beside the input leaves it its focus. */
export function searchRow(_label: string | undefined): object {
  return {};
}
