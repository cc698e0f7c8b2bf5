export interface FileToShare {
  uri: string;
  name?: string;
  mime?: string;
}

/**
 * Where a file went: "shared" with the system's menu, which doesn't tell what the user did there; "saved" among the
 * browser's downloads; "dismissed" where the user was seen to back out. Null where nobody took it.
 */
export type Handover = 'shared' | 'saved' | 'dismissed' | null;
