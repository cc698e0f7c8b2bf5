import { createContext, type ReactNode, useContext } from 'react';

/** What a field tells the inputs inside it. */
export interface FieldA11y {
  labelId: string;
  label: string;
  invalid: boolean;
  /** The ids of the hint and the error that show. */
  describedBy?: string;
}

const FieldContext = createContext<FieldA11y | null>(null);

interface FieldA11yProviderProps {
  value: FieldA11y;
  children?: ReactNode;
}

export function FieldA11yProvider({ value, children }: FieldA11yProviderProps) {
  return <FieldContext value={value}>{children}</FieldContext>;
}

export function useFieldA11y(): FieldA11y | null {
  return useContext(FieldContext);
}
