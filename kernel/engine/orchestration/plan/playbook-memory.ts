import type { Playbook } from '@/kernel/bff/orch/orch-model';

/** Playbooks at hand for as long as their owner lives. */
export interface PlaybookMemory {
  get(id: string): Playbook | null;
  /** Of several with the same fingerprint the one put last. */
  getByFingerprint(fingerprint: string): Playbook | null;
  put(playbook: Playbook): void;
  /** In the order in which they first came. */
  list(): Playbook[];
}

const MOST_PUT = 200;

/** Always keeps the playbooks of `seed`. Of those added later, only the newest are kept. */
export function createMemoryStore(
  seed: readonly Playbook[] = [],
  cap: number = MOST_PUT,
): PlaybookMemory {
  const byId = new Map<string, Playbook>();
  const idOfFingerprint = new Map<string, string>();
  const seedIds = new Set(seed.map(({ id }) => id));
  const putIds: string[] = [];

  function store(playbook: Playbook) {
    byId.set(playbook.id, playbook);
    idOfFingerprint.set(playbook.fingerprint, playbook.id);
  }

  function forget(id: string) {
    byId.delete(id);
    for (const [fingerprint, owner] of idOfFingerprint) {
      if (owner === id) idOfFingerprint.delete(fingerprint);
    }
  }

  for (const playbook of seed) store(playbook);
  return {
    get: (id) => byId.get(id) ?? null,
    getByFingerprint: (fingerprint) => byId.get(idOfFingerprint.get(fingerprint) ?? '') ?? null,
    put(playbook) {
      const { id } = playbook;
      if (!seedIds.has(id) && !byId.has(id)) putIds.push(id);
      store(playbook);
      const oldest = putIds.length > cap ? putIds.shift() : undefined;
      if (oldest !== undefined) forget(oldest);
    },
    list: () => [...byId.values()],
  };
}
