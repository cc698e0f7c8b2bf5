import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { KeptLane } from './kept-lane';

interface KeptChoiceOptions<T extends string> {
  lane: KeptLane<T>;
  /** What a link asks for; it counts as chosen. */
  asked?: T | null;
  /** The next visit begins with that, too. */
  keepsAsked?: boolean;
  /** Until something is chosen or found. */
  usual: T;
  /** Each account has kept its own; "guest" is none. Without one it is read once. */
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
  /** Before that the device may not know yet whose choice it would keep. */
  const isRead = useRef(false);
  /** What is to be kept as soon as it does. */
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

  /** For this visit alone. */
  function show(next: T) {
    isChosen.current = true;
    setValue(next);
  }

  function choose(next: T) {
    show(next);
    keep(next);
  }

  /** In place of one that is not offered. Nobody has chosen it. */
  function fallBack(next: T) {
    setValue(next);
    keep(next);
  }

  return {
    value,
    /** Before that the value may still give way to what was kept, and need not be shown. */
    isKnown,
    /** With what the last visit ended, also when this one was asked for another; null until it has been read. */
    left,
    show,
    choose,
    fallBack,
  };
}
