/** A browser would leave an empty tab behind for an address that it does not know. */
export async function openWalletApp(_url: string): Promise<boolean> {
  return false;
}
