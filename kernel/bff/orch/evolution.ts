import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { textsNow } from '@/kernel/i18n/texts';
import { flagOf, listOf, numberOf, recordOf, textOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { asText, isRecord, type JsonRecord } from '@/kernel/net/values';
import { askOpenly, labData } from './lab-calls';

/** How a step that went wrong may best be saved, by what has helped before. */
export interface PolicyRecommendation {
  /** Such as "retry_backoff". */
  recommendedStrategy: string;
  /** From 0 to 1. */
  confidence: number;
  rationale: string;
  historicalSuccessCount: number;
  estimatedRecoveryCostMs: number;
  alternativeStrategies: string[];
}

/** How a recommendation has fared. */
export interface PolicyFeedback {
  error: string;
  strategy: string;
  success: boolean;
  latencyMs?: number;
  userAccepted: boolean;
  patchDetail?: string;
}

export interface BanditStats {
  /** By strategy, in the order of the service. */
  banditStats: Record<string, BanditArmStats>;
  totalTrials: number;
  /** Nobody has counted them: they only show what there will be. */
  isSample?: true;
}

interface BanditArmStats {
  /** How often the strategy was tried. */
  pulls: number;
  rewards: number;
  /** The mean reward, from 0 to 1. */
  estimatedValue: number;
  /** How promising it is to try next. */
  ucbScore: number;
  /** In milliseconds. */
  lastUpdated: number;
}

export const EVOLUTION_PATH = '/v1/orch/evolution';

/** Used when the service gives no recommendation: most steps work when they are tried again. */
const builtIn = (): PolicyRecommendation => ({
  recommendedStrategy: 'retry_backoff',
  confidence: 0.85,
  rationale: textsNow(LAB_TEXTS).trace.builtInRationale,
  historicalSuccessCount: 3,
  estimatedRecoveryCostMs: 800,
  alternativeStrategies: ['model_downgrade', 'fallback_branch'],
});

/** Always gives one. */
export async function fetchPolicyRecommendation(error: string): Promise<PolicyRecommendation> {
  const call = { path: `${EVOLUTION_PATH}/recommend`, body: { error } };
  const found = await askOpenly(call, (answer) => recordOf(labData(answer), 'recommendation'));
  return found.ok ? readRecommendation(found.value) : builtIn();
}

/** Whether the service took it. */
export function submitPolicyFeedback(feedback: PolicyFeedback): Promise<boolean> {
  return askOpenly(
    { path: `${EVOLUTION_PATH}/feedback`, body: feedback },
    (answer) => flagOf(answer, 'ok') || null,
  ).then(valueOr(false));
}

/** Always gives some. */
export async function fetchBanditStats(): Promise<BanditStats> {
  const stats = await askOpenly({ path: `${EVOLUTION_PATH}/bandit-stats` }, (answer) => {
    const data = labData(answer);
    const arms = recordOf(data, 'banditStats');
    return arms && readStats(arms, numberOf(data, 'totalTrials', { min: 0 }));
  });
  return stats.ok ? stats.value : showcaseStats();
}

/** A field that can't be read takes the value of the built-in one. */
function readRecommendation(found: JsonRecord): PolicyRecommendation {
  const usual = builtIn();
  return {
    recommendedStrategy: textOf(found, 'recommendedStrategy') ?? usual.recommendedStrategy,
    confidence: numberOf(found, 'confidence', { min: 0, max: 1 }) ?? usual.confidence,
    rationale: textOf(found, 'rationale') ?? usual.rationale,
    historicalSuccessCount:
      numberOf(found, 'historicalSuccessCount') ?? usual.historicalSuccessCount,
    estimatedRecoveryCostMs:
      numberOf(found, 'estimatedRecoveryCostMs') ?? usual.estimatedRecoveryCostMs,
    alternativeStrategies:
      listOf(found, 'alternativeStrategies', (name) => asText(name)) ?? usual.alternativeStrategies,
  };
}

function readStats(arms: JsonRecord, totalTrials: number | null): BanditStats {
  const read = Object.entries(arms).flatMap(([strategy, arm]) =>
    isRecord(arm) ? [[strategy, readArm(strategy, arm)] as const] : [],
  );
  const tried = read.reduce((sum, [, { pulls }]) => sum + pulls, 0);
  return { banditStats: Object.fromEntries(read), totalTrials: totalTrials ?? tried };
}

function readArm(strategy: string, arm: JsonRecord): BanditArmStats {
  const { banditStats } = showcaseStats();
  const example = banditStats[strategy] ?? banditStats.retry_backoff;
  const read = (field: keyof BanditArmStats) => numberOf(arm, field) ?? example?.[field] ?? 0;
  return {
    pulls: read('pulls'),
    rewards: read('rewards'),
    estimatedValue: read('estimatedValue'),
    ucbScore: read('ucbScore'),
    lastUpdated: read('lastUpdated'),
  };
}

function showcaseStats(): BanditStats {
  const now = Date.now();
  const arm = (
    pulls: number,
    rewards: number,
    estimatedValue: number,
    ucbScore: number,
    agoMs: number,
  ) => ({ pulls, rewards, estimatedValue, ucbScore, lastUpdated: now - agoMs });
  return {
    banditStats: {
      retry_backoff: arm(14, 12.8, 0.914, 1.45, 10_000),
      model_downgrade: arm(8, 6.9, 0.862, 1.38, 18_000),
      patch_replace: arm(6, 5.1, 0.85, 1.32, 35_000),
      prompt_redact: arm(4, 3.2, 0.8, 1.25, 60_000),
      fallback_branch: arm(5, 4.1, 0.82, 1.28, 45_000),
    },
    totalTrials: 37,
    isSample: true,
  };
}
