/**
 * The id in the address of an app that is still being made, built from the job's id. Other signs are not allowed there.
 */
export function runIdOf(id: string): string {
  return id.replace(/\W/g, '_');
}
