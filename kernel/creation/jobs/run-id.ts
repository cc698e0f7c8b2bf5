/** Under which the app that a job makes can run while it has no id of its own. Addresses take no other signs. */
export function runIdOf(id: string): string {
  return id.replace(/\W/g, '_');
}
