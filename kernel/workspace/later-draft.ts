interface Draft {
  /** When it was last written, in ISO 8601. Earlier releases did not keep it for each draft. */
  at?: string;
}

/**
 * Of the draft that a guest has and that of the account which signs in, the one that was written last: it is what its
 * writer has just seen in the field. One without a time is the older.
 */
export function laterDraft<T extends Draft>(account: T, guest: T): T {
  return (guest.at ?? '') > (account.at ?? '') ? guest : account;
}
