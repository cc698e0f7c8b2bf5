/** What features take of the wallet. Files in this folder import one another, never this one. @public */

export {
  MEMBERSHIP_PLANS,
  MEMBERSHIP_TIER_RANK,
  POWER_CREDIT_PACKS,
} from '@/kernel/bff/pay-catalog/packs-and-plans';
export { useWalletBalance } from './use-wallet-balance';
export { walletStore } from './wallet-store';
