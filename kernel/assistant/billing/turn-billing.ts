import { cutText } from '@/kernel/i18n/cut-text';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { textsNow } from '@/kernel/i18n/texts';
import { isSignedIn } from '@/kernel/session/session-settle';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { recordComputeUsage } from '@/kernel/wallet/usage-ledger';
import { walletStore } from '@/kernel/wallet/wallet-store';
import {
  type BillingConfig,
  DEFAULT_BILLING,
  isRefineTask,
  type TurnCostInput,
  type TurnTokenUsage,
  turnPrice,
} from './turn-price';

export interface TurnPrecheck {
  ok: boolean;
  cost: number;
  /** Null while it is not known. */
  currentBalance: number | null;
  mode: BillingConfig['mode'];
  isGuest: boolean;
  reason?: 'insufficient_balance';
  /** For the user, when there is not enough. */
  message?: string;
}

interface SettledTurn extends TurnCostInput {
  prompt: string;
  appId?: string;
  appTitle?: string;
}

export interface TurnSettlement {
  /** False when the balance did not cover the turn any more. */
  settled: boolean;
  cost: number;
  /** How much of the cost was really paid. 0 for a guest without credits, or if the balance was too low. */
  paid: number;
  remainingBalance: number;
  transactionId: string;
  mode: BillingConfig['mode'];
  timestamp: number;
  tokenUsage?: TurnTokenUsage;
}

const LONGEST_PROMPT = 100;

/** Hears of each turn that was paid, or should have been. */
export const billingEvents = createBroadcast<TurnSettlement>();

let config = DEFAULT_BILLING;

export function getBillingConfig(): BillingConfig {
  return config;
}

/** For hosts with prices of their own. @public */
export function updateBillingConfig(
  change: Partial<Omit<BillingConfig, 'tokenPricing' | 'scenarioCosts'>> & {
    tokenPricing?: Partial<BillingConfig['tokenPricing']>;
    scenarioCosts?: Partial<BillingConfig['scenarioCosts']>;
  },
): BillingConfig {
  config = {
    ...config,
    ...change,
    tokenPricing: { ...config.tokenPricing, ...change.tokenPricing },
    scenarioCosts: { ...config.scenarioCosts, ...change.scenarioCosts },
  };
  return config;
}

export function calculateTurnCost(input: TurnCostInput = {}): number {
  return turnPrice(config, input);
}

/** Whether the balance covers a turn. One that is not known yet is no reason to refuse. */
export function precheckTurnCompute(input: TurnCostInput): TurnPrecheck {
  const { computeBalance: balance, computeSource } = walletStore.get();
  const isGuest = !isSignedIn();
  const cost = calculateTurnCost(input);
  const check = { cost, currentBalance: balance, mode: config.mode, isGuest };
  const isSample = isGuest && computeSource === 'showcase';
  if (balance === null || isSample || balance >= cost) return { ok: true, ...check };
  const { insufficientBalanceMessage } = textsNow(ASSISTANT_TEXTS).billing;
  const message = insufficientBalanceMessage(cost, balance);
  return { ok: false, ...check, reason: 'insufficient_balance', message };
}

/** Takes the price of an answered turn from the wallet. The server has charged it by itself. */
export async function settleTurnCompute(turn: SettledTurn): Promise<TurnSettlement> {
  const { tokenUsage } = turn;
  const cost = calculateTurnCost(turn);
  const isUnknown = walletStore.get().computeBalance === null;
  const isDeducted = walletStore.deductCompute(cost);
  const settled = isDeducted || isUnknown || !isSignedIn();
  const paid = isDeducted || (isUnknown && isSignedIn()) ? cost : 0;
  recordTurn(turn, paid, settled);
  const timestamp = Date.now();
  const settlement: TurnSettlement = {
    settled,
    cost,
    paid,
    remainingBalance: walletStore.get().computeBalance ?? 0,
    transactionId: `tx_ai_${timestamp}_${Math.random().toString(36).slice(2, 7)}`,
    mode: config.mode,
    timestamp,
    ...(tokenUsage && { tokenUsage }),
  };
  billingEvents.emit(settlement);
  return settlement;
}

function recordTurn(turn: SettledTurn, paid: number, settled: boolean): void {
  const { taskKind, isDeepThinking, tokenUsage, appId, appTitle, prompt } = turn;
  const { chatNote, deepThinkingNote } = textsNow(ASSISTANT_TEXTS).billing;
  const tokenNote = tokenUsage ? ` · ${tokenUsage.completionTokens ?? 0} Tokens` : '';
  void recordComputeUsage({
    type: isRefineTask(taskKind) ? 'app_refine' : 'chat',
    amount: 0 - paid,
    appId,
    appTitle: appTitle || textsNow().shell.assistantTitle,
    prompt: cutText(prompt, LONGEST_PROMPT),
    note: (isDeepThinking ? deepThinkingNote : chatNote)(paid, tokenNote),
    status: settled ? 'settled' : 'failed',
    billingMode: config.mode,
    tokens: tokenUsage?.totalTokens ?? tokenUsage?.completionTokens,
  });
}
