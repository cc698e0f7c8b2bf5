import { useState } from 'react';
import {
  type Change,
  type CheckoutMode,
  changeSelection,
  fitSelection,
  type Offer,
  openSelection,
  type Selection,
} from './selection';

interface SelectionOptions {
  /** What the checkout was opened for. */
  initialMode: CheckoutMode;
  initialSelectedId?: string;
  /** What the user has chosen since. */
  chosen?: Selection;
  offer: Offer;
  /** A payment runs: nothing changes. */
  locked: boolean;
  onChoose: (selection: Selection) => void;
}

/** What is chosen in one showing of the checkout. */
export function useCheckoutSelection({
  initialMode,
  initialSelectedId,
  chosen,
  offer,
  locked,
  onChoose,
}: SelectionOptions) {
  const [opened] = useState(() => openSelection(initialMode, initialSelectedId, offer));
  const selection = fitSelection(chosen ?? opened, offer);

  function change(news: Change) {
    if (!locked) onChoose(changeSelection(selection, news, offer));
  }

  return { selection, change };
}
