import { useState } from 'react';
import {
  type Change,
  type CheckoutMode,
  changeSelection,
  fitSelection,
  type Offer,
  openSelection,
} from './selection';

interface SelectionOptions {
  /** What the checkout was opened for. */
  initialMode: CheckoutMode;
  initialSelectedId?: string;
  offer: Offer;
  /** A payment runs: nothing changes. */
  locked: boolean;
  /** Called before each change. */
  onChanged: () => void;
}

/** What the user has chosen in one showing of the checkout. */
export function useCheckoutSelection({
  initialMode,
  initialSelectedId,
  offer,
  locked,
  onChanged,
}: SelectionOptions) {
  const [kept, setKept] = useState(() => openSelection(initialMode, initialSelectedId, offer));
  const selection = fitSelection(kept, offer);

  function change(news: Change) {
    if (locked) return;
    onChanged();
    setKept(changeSelection(selection, news, offer));
  }

  return { selection, change };
}
