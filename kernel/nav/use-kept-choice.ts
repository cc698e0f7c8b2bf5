import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { KeptLane } from './kept-lane';

interface KeptChoiceOptions<T extends string> {
  lane: KeptLane<T>;
  /** What a link asks for; it counts as chosen. */
  asked?: T | null;
  /** Keeps what the link asked for, so that the next visit begins with it too. */
  keepsAsked?: boolean;
  /** Until something is chosen or found. */
  usual: T;
  /** Whose choice is read, again for each account; "guest" stands for none. Left out, the choice is read once. */
  account?: string;
  onRestored?: (value: T) => void;
}

/**
 * A choice with which the next visit begins. What a guest has chosen stays for the account that signs in, whatever that
 * has kept; what an account has chosen goes with it.
 */
export function useKeptChoice<T extends string>(options: KeptChoiceOptions<T>) {
  const { lane, asked = null, keepsAsked = false, usual, account } = options;
  const [value, setValue] = useState(asked ?? usual);
  const [isKnown, setKnown] = useState(asked !== null);
  const isChosen = useRef(asked !== null);
  /** Whether the kept choice has been read. Before that, the device may not know yet whose choice it would keep. */
  const isRead = useRef(false);
  /** The choice to keep as soon as it has been read. */
  const waiting = useRef(keepsAsked ? asked : null);
  const left = useRef<T | null>(null);
  const learn = useEffectEvent((kept: T | null) => {
    left.current = kept ?? usual;
  });

  const restore = useEffectEvent((kept: T | null) => {
    setValue(kept ?? usual);
    options.onRestored?.(kept ?? usual);
  });
  const lastAccount = useRef(account);
  useEffect(() => {
    let isCurrent = true;
    isRead.current = false;
    const hasLeft = lastAccount.current !== account && lastAccount.current !== 'guest';
    lastAccount.current = account;
    if (hasLeft) {
      isChosen.current = false;
      waiting.current = null;
    }
    void lane.load().then((kept) => {
      if (!isCurrent) return;
      isRead.current = true;
      learn(kept);
      setKnown(true);
      if ((kept !== null || hasLeft) && !isChosen.current) restore(kept);
      else if (waiting.current !== null) lane.keep(waiting.current);
      waiting.current = null;
    });
    return () => {
      isCurrent = false;
    };
  }, [lane, account]);

  function keep(next: T) {
    if (isRead.current) lane.keep(next);
    else waiting.current = next;
  }

  /** Shows a value for this visit alone, without keeping it. */
  function show(next: T) {
    isChosen.current = true;
    setValue(next);
  }

  function choose(next: T) {
    show(next);
    keep(next);
  }

  /** Takes the place of a choice that is not offered. It doesn't count as chosen, since nobody chose it. */
  function fallBack(next: T) {
    setValue(next);
    keep(next);
  }

  return {
    value,
    /** False while the kept choice may still replace the value: a screen can wait with drawing it. */
    isKnown,
    /**
     * The choice with which the last visit ended, even if a link asks for another one now. Null until it has been read.
     */
    left,
    show,
    choose,
    fallBack,
  };
}
