import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getBuiltinLumekitHtml, hasOwnBuiltinPage } from '@/kernel/builtin-apps/page-dispatcher';
import { buildInjectedReceiver } from '@/kernel/ghost/receiver/embed-receiver';
import { createWebViewWireTransport, type WebViewWire } from '@/kernel/ghost/wire/web-view-wire';
import type { GhostWireTransport } from '@/kernel/ghost/wire/wire-messages';
import { useAppChannel, useLocale, useSession } from '@/kernel/hooks';
import { RUNTIME_HOST_TEXTS } from '@/kernel/i18n/modules/runtime-host/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { buildErrorDetectionScript } from '@/kernel/run/page-scripts/error-detection-script';
import { INJECTED_POST_MESSAGE_BRIDGE } from '@/kernel/run/page-scripts/post-message-bridge';
import { buildSessionBridgeScript } from '@/kernel/run/page-scripts/session-bridge-script';
import { useRunInFront } from '@/kernel/run/run-in-front';
import type { RuntimeWireEvent } from '@/kernel/run/runtime-wire-event';
import { cleanupAppCapabilities } from '@/kernel/system/capability-registry';
import { PageFailure } from '@/kernel/ui/page-view/page-failure';
import { PageView } from '@/kernel/ui/page-view/page-view';
import { LoadingCard } from './loading-card';
import { readPageMessage } from './page-message-router';
import {
  chooseRunPage,
  devicePageBase,
  mayOpenPage,
  type RunFall,
  type RunPagePlan,
  readRunTarget,
} from './page-source';
import { runtimeSessionUser } from './session-user';
import { usePageScripts } from './use-page-scripts';
import { useRuntimeCache } from './use-runtime-cache';

export interface RunCallbacks {
  /** The page is there. Called once. */
  onReady: () => void;
  /** No page is left to show. */
  onUnreachable: () => void;
  onEvent: (event: RuntimeWireEvent) => void;
  /** Hands over the way by which the ghost works the page. */
  onRegisterTransport?: (transport: GhostWireTransport) => void;
  /** Hands over the way to run a script in the page. */
  onRegisterScriptInjector?: (inject: (script: string) => void) => void;
}

interface RuntimeHostProps extends RunCallbacks {
  plan: RunPagePlan;
  /** What people know the page as. */
  label: string;
  /** Empty for an app without a name of its own. */
  title: string;
}

/** Most pages say when they are there. The others count as ready after this. */
const READY_AFTER_MS = { hosted: 1000, kept: 300 };

/** Whatever the device can do for pages is loaded with the first page that asks. */
async function answerRequest(
  ...request: Parameters<typeof import('@/kernel/system').handleSystemCapability>
): Promise<void> {
  const { handleSystemCapability } = await import('@/kernel/system');
  await handleSystemCapability(...request);
}

/** One run of an app's page. Whoever wants it afresh gives it another `key`. */
export function RuntimeHost({ plan, label, title, ...callbacks }: RuntimeHostProps) {
  const texts = useTexts(RUNTIME_HOST_TEXTS);
  const locale = useLocale();
  const isDev = useAppChannel() === 'dev';
  const session = useSession();
  const sessionUser = runtimeSessionUser(session);
  const target = readRunTarget(plan);
  const { appId } = target;
  useRunInFront(appId);

  const [startedAt] = useState(Date.now);
  const [fall, setFall] = useState<RunFall>('none');
  const [isReady, setReady] = useState(false);
  const wasTold = useRef(false);
  const { page, inject, notePage } = usePageScripts();
  const { isRead, evolvedHtml, cachedHtml, dropCopy } = useRuntimeCache({
    targetAppId: appId,
    targetUri: target.url,
    devBypass: target.isFresh,
    notifyReady: noteReady,
  });
  const isKept = !!(evolvedHtml ?? cachedHtml);

  // A name that comes later must not take the page away from under the user's hands.
  const [pageTitle, setPageTitle] = useState(title);
  if (!isReady && pageTitle !== title) setPageTitle(title);

  function noteReady() {
    setReady(true);
    if (wasTold.current) return;
    wasTold.current = true;
    callbacks.onReady();
  }

  const onTime = useEffectEvent(noteReady);
  useEffect(() => {
    const timer = setTimeout(() => onTime(), isKept ? READY_AFTER_MS.kept : READY_AFTER_MS.hosted);
    return () => clearTimeout(timer);
  }, [isKept]);

  const wire = useRef<WebViewWire>(null);
  const register = useEffectEvent(() => {
    wire.current = createWebViewWireTransport(page);
    callbacks.onRegisterTransport?.(wire.current.transport);
    callbacks.onRegisterScriptInjector?.(inject);
  });
  useEffect(() => register(), []);

  useEffect(() => () => cleanupAppCapabilities(appId), [appId]);

  const chosen = chooseRunPage({ target, plan, fall, evolvedHtml, cachedHtml, startedAt });
  const builtIn =
    !chosen && appId
      ? getBuiltinLumekitHtml(appId, session.kind === 'guest' ? { signedIn: false } : sessionUser, {
          title: pageTitle,
          isDev,
          locale,
        })
      : null;
  const source = chosen?.source ?? (builtIn && { html: builtIn, baseUrl: devicePageBase(appId) });
  const isHosted = chosen !== null && chosen.origin !== 'evolved';

  /**
   * Shows the next best page, but never one made up from the app's name: that would pass for the app. One failure may
   * be told twice, by the web view and by the page: both take one step.
   */
  function fallBack() {
    if (chosen?.origin === 'copy') dropCopy();
    else if (chosen?.origin === 'session') setFall('session');
    else if (chosen && hasOwnBuiltinPage(appId)) setFall('page');
    else {
      wasTold.current = true;
      setReady(true);
      callbacks.onUnreachable();
    }
  }

  function onMessage(text: string) {
    wire.current?.handleMessage({ nativeEvent: { data: text } });
    const message = readPageMessage(text, appId);
    notePage();
    if (message?.kind === 'request') {
      void answerRequest(message.request, page, appId, sessionUser);
    } else if (message?.kind === 'ready') noteReady();
    else if (message?.kind === 'failed') {
      noteReady();
      fallBack();
    } else if (message?.kind === 'event') {
      if (message.event.type === 'runtime.ready') noteReady();
      callbacks.onEvent(message.event);
    }
  }

  return (
    <View style={styles.host}>
      {isRead && source && (
        <PageView
          key={'html' in source ? source.html : source.uri}
          ref={page}
          source={source}
          label={label}
          script={`${buildInjectedReceiver()}\n${buildSessionBridgeScript({
            session,
            sessionUser,
            appId,
            locale,
            errorDetection: isHosted ? buildErrorDetectionScript(target.url) : '',
            postMessageBridge: INJECTED_POST_MESSAGE_BRIDGE,
          })}`}
          mayOpen={(address) => mayOpenPage(address, appId, plan.allowedHosts)}
          isFresh={target.isFresh}
          storageName={appId}
          failureText={texts.connectingSecure}
          onMessage={onMessage}
          onLoad={() => {
            notePage();
            noteReady();
          }}
          onFail={fallBack}
        />
      )}
      {isRead && !source && <PageFailure text={texts.urlNotAllowed} />}
      <LoadingCard isLoading={!isReady} isCached={isKept} />
    </View>
  );
}

const styles = StyleSheet.create({ host: { flex: 1 } });
