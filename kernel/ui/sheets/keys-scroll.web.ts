import type { ScrollViewInstance } from 'react-native';

/** Puts a body that is longer than its window in the way of the Tab key: without a button in it, no key would reach it. */
export function letKeysScroll(scroller: ScrollViewInstance | null): void {
  const node: unknown = scroller?.getScrollableNode();
  if (!(node instanceof HTMLElement)) return;
  if (node.scrollHeight > node.clientHeight) node.tabIndex = 0;
  else node.removeAttribute('tabindex');
}
