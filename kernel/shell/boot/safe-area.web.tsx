import type { ReactNode } from 'react';

/** A browser keeps the page clear of its bars, and the router says so by itself. Measuring would cost the first frame. */
export function SafeArea({ children }: { children: ReactNode }) {
  return children;
}

export function tellRouterFirstInsets(): void {}
