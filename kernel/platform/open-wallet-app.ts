import { openOutside } from './open-outside';

/** By an address that only a wallet app on this phone knows. Resolves to whether one took it. */
export const openWalletApp = openOutside;
