import type { OrchPending } from './lab-kinds';

/** Whether a request still is what the lab has put into the composer. */
export function followsPlan(plan: OrchPending | null, prompt: string): plan is OrchPending {
  return plan !== null && plan.text.trim() === prompt.trim();
}

/** What is wanted, without the words that the lab has put around it. */
export function goalOf(plan: OrchPending | null, prompt: string): string {
  return (followsPlan(plan, prompt) && plan.goal) || prompt;
}
