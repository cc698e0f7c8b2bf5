import { createContext } from 'react';
import type { Broadcast } from '@/kernel/signals/broadcast';

/** Tells what stands in an `AppScroll` how far that has been scrolled. */
export const ScrollMoves = createContext<Broadcast<number> | null>(null);
