/** What a creator can get for their earnings. The dollars are told as they stand, whatever the rate. */
export const VIP_EXCHANGE_TIERS = [
  { tier: 'plus', name: 'Plus', cost: 990, usd: 9.9 },
  { tier: 'pro', name: 'Pro', cost: 2990, usd: 29.9 },
  { tier: 'max', name: 'Max', cost: 9900, usd: 99 },
] as const;

export type VipExchangeTier = (typeof VIP_EXCHANGE_TIERS)[number];
