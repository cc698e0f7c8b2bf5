import type { JsonRecord } from '@/kernel/net/values';

/** How a native screen tells the run of what was done in it. */
export type OnSandboxEvent = (event: string, payload?: JsonRecord) => void;
