/** How many files one note may carry. */
const WORKSPACE_ASSET_REFS_MAX = 8;

const ASSET_ID = /^ast_[A-Za-z0-9._:-]{4,120}$/;

export function isWorkspaceAssetId(text: string): boolean {
  return ASSET_ID.test(text);
}

/** The ids of a note's files: each once, and no more than a note may carry. */
export function parseAssetRefs(value: unknown): string[] {
  if (!Array.isArray(value)) return [];
  const ids = value.flatMap((id) => (typeof id === 'string' ? id.trim() : []));
  return [...new Set(ids.filter(isWorkspaceAssetId))].slice(0, WORKSPACE_ASSET_REFS_MAX);
}
