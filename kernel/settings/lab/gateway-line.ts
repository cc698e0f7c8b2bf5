import type { MobileBootstrap } from '@/kernel/bff/bootstrap';
import { livezLabel } from '@/kernel/bff/livez';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { isShameCopy, rejectText } from '@/kernel/i18n/display-copy';

const LONGEST_API = 24;
const LONGEST_REVISION = 64;

export interface GatewayAnswer {
  isLive: boolean;
  /** What it runs, when it says so. */
  details: string | null;
}

export function gatewayAnswer(live: boolean, bootstrap: MobileBootstrap | null): GatewayAnswer {
  const api = rejectText(bootstrap?.apiVersion, LONGEST_API);
  const revision = rejectText(bootstrap?.configRevision, LONGEST_REVISION);
  return {
    isLive: live && !bootstrap?.maintenance,
    details: api && revision && `${api} · ${revision}`,
  };
}

interface GatewayWords {
  shell: CopyTree['shell'];
  common: CopyTree['common'];
  /** For a gateway that lives, and says no more. */
  live: string;
}

/** How the gateway is; null while it has not answered. */
export function gatewayLine(
  answer: GatewayAnswer | null,
  { shell, common, live }: GatewayWords,
): string {
  if (!answer) return common.loading;
  const label = livezLabel(answer.isLive, shell);
  if (!answer.isLive) return label;
  return answer.details && !isShameCopy(label) ? `${label} · ${answer.details}` : live;
}
