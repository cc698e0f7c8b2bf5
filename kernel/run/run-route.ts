import { normalizeRunnableAppId } from '@/kernel/apps/app-aliases';
import { TRIAL_APP_ID } from '@/kernel/env/app-id';
import { type RouteParams, useAppSearchParams } from '@/kernel/nav/route-hooks';
import { firstParam } from '@/kernel/nav/route-param';
import { parseJson } from '@/kernel/net/parse-json';
import { isRecord, type JsonRecord } from '@/kernel/net/values';

/** What the run screen may be told beside its address. */
export interface RunRouteProps {
  appId?: string;
  url?: string;
  title?: string;
}

interface RunRoute {
  /** Null when nothing is to run. With a page beside it, it is a wish: `launchRun` tells as which app that runs. */
  initialAppId: string | null;
  customUrl?: string;
  customTitle?: string;
  /** The app is still being made. */
  forging: boolean;
  /** The assistant comes along to improve the app. */
  refine: boolean;
  /** A task that is done in the app before the user's eyes. */
  taskScriptRef: JsonRecord | null;
}

export function useRunRouteResolution(props?: RunRouteProps): RunRoute {
  return readRunRoute(useAppSearchParams(), props);
}

export function readRunRoute(params: RouteParams, props: RunRouteProps = {}): RunRoute {
  const raw = props.appId ?? firstParam(params.appId) ?? '';
  // A link that was pushed whole leaves its query in the id.
  const [, id = '', search = ''] = /^([^?&]*)(.*)$/s.exec(raw) ?? [];
  const query = new URLSearchParams(search.slice(1));
  const param = (name: string) => query.get(name) || firstParam(params[name])?.trim() || undefined;
  const isSet = (name: string) => ['1', 'true'].includes(param(name) ?? '');

  const customUrl = props.url || param('url');
  return {
    initialAppId: normalizeRunnableAppId(id) || (customUrl ? TRIAL_APP_ID : null),
    customUrl,
    customTitle: props.title || param('title'),
    forging: isSet('forging'),
    refine: isSet('refine'),
    taskScriptRef: readScript(param('gt_script')),
  };
}

function readScript(text = ''): JsonRecord | null {
  const script = parseJson(text) ?? parseJson(decode(text));
  return isRecord(script) ? script : null;
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
