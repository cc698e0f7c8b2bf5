import { createContext, useContext } from 'react';

/** True for what stands in the scrolling body of a sheet: a list there must not wait for a height from outside. */
export const InSheetContext = createContext(false);

export function useInSheet(): boolean {
  return useContext(InSheetContext);
}
