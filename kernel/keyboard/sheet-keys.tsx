import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { createKeyDesk, type KeyClaim, type KeyDesk } from './key-claims';

const SheetKeysContext = createContext<KeyDesk | null>(null);

/** One desk a sheet: its body claims keys there, and its overlay layer hands them over. */
export function useSheetKeyDesk(): { desk: KeyDesk; onKey: KeyClaim } {
  const [keys] = useState(() => {
    const desk = createKeyDesk();
    return { desk, onKey: desk.run };
  });
  return keys;
}

interface SheetKeysProviderProps {
  desk: KeyDesk;
  children?: ReactNode;
}

export function SheetKeysProvider({ desk, children }: SheetKeysProviderProps) {
  return <SheetKeysContext value={desk}>{children}</SheetKeysContext>;
}

export function useSheetKeyClaim(claim: KeyClaim, active = true): void {
  const desk = useContext(SheetKeysContext);
  const run = useEffectEvent(claim);
  useEffect(() => {
    if (active) return desk?.add((key) => run(key));
  }, [active, desk]);
}

interface SheetKeyClaimProps {
  claim: KeyClaim;
  active?: boolean;
}

/** The claim as an element, for a body that is drawn below the provider in the same component. */
export function SheetKeyClaim({ claim, active = true }: SheetKeyClaimProps): null {
  useSheetKeyClaim(claim, active);
  return null;
}
