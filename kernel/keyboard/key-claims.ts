/** Takes a key name and answers whether it handled it. */
export type KeyClaim = (key: string) => boolean;

export interface KeyDesk {
  add(claim: KeyClaim): () => void;
  /** Asks the claims, the newest first. */
  run(key: string): boolean;
  isEmpty(): boolean;
}

export function createKeyDesk(): KeyDesk {
  let claims: { claim: KeyClaim }[] = [];
  return {
    add(claim) {
      const entry = { claim };
      claims = [entry, ...claims];
      return () => {
        claims = claims.filter((known) => known !== entry);
      };
    },
    run: (key) => claims.some(({ claim }) => claim(key)),
    isEmpty: () => claims.length === 0,
  };
}
