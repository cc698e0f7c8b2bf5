/** A text to be stored that was made from the stored one. */
export interface KvStep {
  from: string | null;
  to: string;
  /** Makes it again, from what another tab has written meanwhile. Null when there is nothing left to change. */
  again(stored: string | null): string | null;
}
