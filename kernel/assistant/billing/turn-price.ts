/**
 * Works out the credits for one turn from a configuration and the turn's own data, and keeps no
 * state. The mode chooses between a flat price, a price by kind of turn and a price by weighted
 * tokens; token usage has no effect in the first two. A mode given with the turn goes before the
 * configured one.
 */
export interface BillingConfig {
  mode: 'fixed_per_turn' | 'tiered_scenario' | 'token_metered';
  defaultCostPerTurn: number;
  tokenPricing: {
    tokensPerCredit: number;
    promptWeight: number;
    completionWeight: number;
    reasoningWeight: number;
    minTokensCost: number;
  };
  /** A price for each kind of turn. */
  scenarioCosts: {
    chat: number;
    deep_thinking: number;
    code_gen: number;
    app_refine: number;
  };
}

export interface TurnTokenUsage {
  promptTokens?: number;
  completionTokens?: number;
  reasoningTokens?: number;
  totalTokens?: number;
}

export interface TurnCostInput {
  /** Overrides the mode of the billing configuration. */
  mode?: BillingConfig['mode'];
  /** What the turn is for: the id of a thread, or "app_refine", "code" or "code_gen". */
  taskKind?: string;
  isDeepThinking?: boolean;
  tokenUsage?: TurnTokenUsage;
}

export const DEFAULT_BILLING: BillingConfig = {
  mode: 'fixed_per_turn',
  defaultCostPerTurn: 1,
  tokenPricing: {
    tokensPerCredit: 1000,
    promptWeight: 1,
    completionWeight: 1.5,
    reasoningWeight: 2,
    minTokensCost: 1,
  },
  scenarioCosts: { chat: 1, deep_thinking: 2, code_gen: 3, app_refine: 10 },
};

/** What one turn costs, in credits. */
export function turnPrice(config: BillingConfig, input: TurnCostInput): number {
  const { scenarioCosts: costs, defaultCostPerTurn } = config;
  const { mode = config.mode, taskKind = '', isDeepThinking = false } = input;
  switch (mode) {
    case 'fixed_per_turn':
      return defaultCostPerTurn;
    case 'tiered_scenario':
      // The order decides when several apply: a refine turn with deep thinking costs 10 by
      // default, not 2, and a deep-thinking code turn costs 2, not 3.
      if (isRefineTask(taskKind)) return costs.app_refine;
      if (isDeepThinking) return costs.deep_thinking;
      return ['code', 'code_gen'].includes(taskKind) ? costs.code_gen : costs.chat;
    case 'token_metered':
      return tokenPrice(config.tokenPricing, input.tokenUsage);
    // The types rule this out, but a mode from untyped data can still arrive here and gets a
    // price.
    default:
      return isDeepThinking ? costs.deep_thinking : defaultCostPerTurn;
  }
}

export function isRefineTask(taskKind?: string): boolean {
  // Also decides the type of the ledger record, so a new kind added here changes both price and
  // record.
  return taskKind === 'app_refine' || taskKind === 'improve';
}

function tokenPrice(pricing: BillingConfig['tokenPricing'], usage: TurnTokenUsage = {}): number {
  const { promptTokens = 0, completionTokens = 0, reasoningTokens = 0 } = usage;
  const weighted =
    promptTokens * pricing.promptWeight +
    completionTokens * pricing.completionWeight +
    reasoningTokens * pricing.reasoningWeight;
  // By default 1000 prompt, 500 completion and 200 reasoning tokens weigh 1000 + 750 + 400 = 2150,
  // which is 3 credits. Missing usage weighs 0 and costs the minimum.
  return Math.max(pricing.minTokensCost, Math.ceil(weighted / pricing.tokensPerCredit));
}
