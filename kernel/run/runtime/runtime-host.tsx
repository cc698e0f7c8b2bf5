import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openTestAppUrl } from '@/kernel/apps/open-app';
import { isAllowedHostUrl } from '@/kernel/apps/page/navigation-rule';
import { isOfficialPage } from '@/kernel/apps/page/page-app';
import { mayOpenPage, type RunPagePlan, readRunTarget } from '@/kernel/apps/page/page-source';
import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import { runtimeSessionUser } from '@/kernel/apps/page/session-user';
import { takeRunTouch, useRunInFront } from '@/kernel/apps/run-in-front';
import { pageLookScript } from '@/kernel/builtin-apps/page-frame/page-look';
import { buildInjectedReceiver } from '@/kernel/ghost/receiver/embed-receiver';
import { createWebViewWireTransport, type WebViewWire } from '@/kernel/ghost/wire/web-view-wire';
import type { GhostWireTransport } from '@/kernel/ghost/wire/wire-messages';
import { useSession } from '@/kernel/hooks';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { textOf } from '@/kernel/net/fields';
import { isLook } from '@/kernel/run/describe-task';
import { CAPTURE_GUARD_SCRIPT } from '@/kernel/run/page-scripts/capture-guard-script';
import { ENTRY_WATCH_SCRIPT } from '@/kernel/run/page-scripts/entry-watch-script';
import { buildErrorDetectionScript } from '@/kernel/run/page-scripts/error-detection-script';
import { INJECTED_POST_MESSAGE_BRIDGE } from '@/kernel/run/page-scripts/post-message-bridge';
import { buildSessionBridgeScript } from '@/kernel/run/page-scripts/session-bridge-script';
import type { RuntimeWireEvent } from '@/kernel/run/runtime-wire-event';
import { cleanupAppCapabilities } from '@/kernel/system/capability-registry';
import { notePageTouch } from '@/kernel/system/note-page-touch';
import { PageFailure } from '@/kernel/ui/page-view/page-failure';
import { PageView } from '@/kernel/ui/page-view/page-view';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { LoadingCard } from './loading-card';
import { readPageMessage } from './page-message-router';
import { usePageScripts } from './use-page-scripts';
import { useRunPage } from './use-run-page';

export interface RunCallbacks {
  /**
   * Called when a page is ready, and again for each page that replaces one that failed: data handed to the failed page
   * is lost.
   */
  onReady: () => void;
  /**
   * Called when the page has loaded. "isStandIn" is true if a stored copy is shown because the newest version could not
   * be loaded.
   */
  onShown?: (isStandIn: boolean) => void;
  /** No page is left to show. */
  onUnreachable: () => void;
  onEvent: (event: RuntimeWireEvent) => void;
  /** The user is back at the page, after another screen. */
  onReturn?: () => void;
  /**
   * Called in place of `onReturn` if another run of the same app was in front meanwhile. The page has to be loaded
   * again to show what was done there.
   */
  onOvertaken?: () => void;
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
  /** The user has asked to load the page again. */
  isReload: boolean;
}

/** Requests by which a page stores what the user has entered. */
const WRITES: ReadonlySet<string> = new Set(['system.storage.set', 'system.notes.create']);

/** Most pages say when they are there. The others count as ready after this. */
const READY_AFTER_MS = { hosted: 1000, kept: 300 };
/** Android says that a page has loaded also right before it says that it has failed. */
const VERDICT_MS = 100;

/** Answers a page's request to the device. The code for that is loaded with the first request. */
async function answerRequest(
  ...request: Parameters<typeof import('@/kernel/system').handleSystemCapability>
): Promise<void> {
  try {
    const { handleSystemCapability } = await import('@/kernel/system');
    await handleSystemCapability(...request);
  } catch {
    // A browser without a network can't load it, and the page must not wait for ever.
    const [{ requestId }, page] = request;
    const answer = scriptLiteral({ ok: false, reason: 'host_unavailable' });
    page.current?.injectJavaScript(
      `window.__voktSystemCallback__(${scriptLiteral(requestId)}, ${answer}); true;`,
    );
  }
}

/** One run of an app's page. Whoever wants it afresh gives it another `key`. */
export function RuntimeHost({ plan, label, title, isReload, ...callbacks }: RuntimeHostProps) {
  const texts = useTexts(RUN_SCREEN_TEXTS).host;
  const locale = useLocale();
  const session = useSession();
  const target = readRunTarget(plan);
  const { appId } = target;
  useRunInFront(appId, callbacks);

  const [isReady, setReady] = useState(false);
  /** There is something to see, which for a slow host may be long after the page counts as ready. */
  const [hasCome, setCome] = useState(false);
  const wasTold = useRef(false);
  const { page, inject, awaitPage, notePage } = usePageScripts();
  const { isRead, source, isHosted, isOwn, isOfflineVersion, isKept, ...run } = useRunPage({
    plan,
    target,
    title,
    isReload,
    isReady,
    notifyReady: noteReady,
  });

  const isOfficial = isOwn || isOfficialPage(target.url);
  const sessionUser = runtimeSessionUser(session, isOfficial);

  function noteReady() {
    setReady(true);
    if (wasTold.current) return;
    wasTold.current = true;
    callbacks.onReady();
  }

  function noteCome() {
    notePage();
    setCome(true);
  }

  const pageKey = source && ('html' in source ? source.html : source.uri);
  const failedPage = useRef<string>(null);

  function noteFailure() {
    failedPage.current = pageKey;
    if (run.fallBack()) {
      awaitPage();
      wasTold.current = false;
      return setCome(false);
    }
    // A web view reports "loaded" after a failure too. This keeps that report from counting.
    wasTold.current = true;
    setReady(true);
    setCome(true);
    callbacks.onUnreachable();
  }

  const onTime = useEffectEvent(noteReady);
  useEffect(() => {
    const timer = setTimeout(() => onTime(), isKept ? READY_AFTER_MS.kept : READY_AFTER_MS.hosted);
    return () => clearTimeout(timer);
  }, [isKept]);

  function noteShown() {
    if (failedPage.current === pageKey) return;
    run.noteShown();
    callbacks.onShown?.(run.isStandIn);
  }

  const wire = useRef<WebViewWire>(null);
  const register = useEffectEvent(() => {
    wire.current = createWebViewWireTransport(page);
    const { send, subscribe } = wire.current.transport;
    callbacks.onRegisterTransport?.({
      subscribe,
      send(message) {
        // What the ghost presses, it presses for the user.
        if (message.t === 'ghost.act' && !isLook(textOf(message.step, 'op'))) notePageTouch(appId);
        send(message);
      },
    });
    callbacks.onRegisterScriptInjector?.(inject);
  });
  useEffect(() => register(), []);

  useEffect(() => () => cleanupAppCapabilities(appId), [appId]);

  const look = pageLookScript(useColors(), useIsDark());
  useEffect(() => {
    if (isOwn) inject(look);
  }, [isOwn, inject, look]);

  function onMessage(text: string) {
    wire.current?.handleMessage({ nativeEvent: { data: text } });
    const message = readPageMessage(text, appId);
    noteCome();
    if (message?.kind === 'request') {
      if (WRITES.has(message.request.type)) run.noteEntry();
      void answerRequest(message.request, page, appId, sessionUser, isOwn);
    } else if (message?.kind === 'entry') run.noteEntry();
    else if (message?.kind === 'ready') noteReady();
    else if (message?.kind === 'failed') {
      noteReady();
      noteFailure();
    } else if (message?.kind === 'event') {
      if (message.event.type === 'runtime.ready') noteReady();
      callbacks.onEvent(message.event);
    }
  }

  /** A link to another app: that runs by itself, with nothing of this one's. */
  function onLeave(address: string) {
    if (isAllowedHostUrl(address, plan.allowedHosts) && takeRunTouch(appId)) {
      openTestAppUrl(address);
    }
  }

  return (
    <View style={styles.host}>
      {isRead && isOfflineVersion && (
        <AppText size="caption" tone="muted" style={styles.note}>
          {texts.offlineVersion}
        </AppText>
      )}
      {isRead && source && (
        <PageView
          key={pageKey}
          ref={page}
          source={source}
          label={label}
          script={`${isOwn ? look : ''}\n${buildInjectedReceiver()}\n${buildSessionBridgeScript({
            session,
            sessionUser,
            isOfficial,
            appId,
            locale,
            errorDetection: isHosted ? buildErrorDetectionScript(target.url) : '',
            postMessageBridge: INJECTED_POST_MESSAGE_BRIDGE,
          })}\n${isOfflineVersion ? ENTRY_WATCH_SCRIPT : ''}\n${CAPTURE_GUARD_SCRIPT}`}
          mayOpen={(address) => mayOpenPage(address, plan)}
          onLeave={onLeave}
          isFresh={target.isFresh}
          storageName={run.storageName}
          failureText={texts.connectingSecure}
          onMessage={onMessage}
          onTouch={() => notePageTouch(appId)}
          onLoad={() => {
            noteCome();
            noteReady();
            setTimeout(noteShown, VERDICT_MS);
          }}
          onFail={noteFailure}
        />
      )}
      {isRead && !source && <PageFailure text={texts.urlNotAllowed} />}
      <LoadingCard isLoading={!hasCome && (!isRead || source !== null)} isCached={isKept} />
    </View>
  );
}

const styles = StyleSheet.create({
  host: { flex: 1 },
  note: { paddingHorizontal: space.lg, paddingVertical: space.sm, textAlign: 'center' },
});
