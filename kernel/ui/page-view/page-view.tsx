import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { parseUrl } from '@/kernel/env/url-host';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { putFirst, scriptElement } from './head-script';
import { PageFailure } from './page-failure';
import type { CaptureKind, PageSource, PageViewProps } from './page-view-types';
import { useScreenReaderTouch } from './use-screen-reader-touch';

/**
 * Our patch of the package adds these properties. Without them, Android lets every page use the microphone and the
 * camera once Orvanta itself may.
 */
interface CaptureProps {
  /** The address whose pages may use the microphone. Without it none may. */
  microphoneOrigin?: string;
  cameraOrigin?: string;
}

export function PageView(props: PageViewProps) {
  const { ref, label, mayOpen, onLeave, isFresh, failureText } = props;
  const { onMessage, onTouch, onLoad, onFail } = props;
  const [{ source, script }] = useState(props);
  const [nativeSource] = useState(() => toNativeSource(source, script));
  const view = useRef<WebView<CaptureProps>>(null);
  /** The address at which the page is now: redirects and forms lead on without asking. */
  const place = useRef('html' in source ? source.baseUrl : source.uri);
  const { bg } = useColors();
  useScreenReaderTouch(() => onTouch?.());
  /**
   * Changes to mount a new view: Android ends a page in the background when it needs the memory, and leaves an empty
   * view.
   */
  const [life, setLife] = useState(0);
  // A cell, because its changes are drawn at once: a page that is told of its permission can use it right away.
  const [captures] = useState(() => createCell<Partial<Record<CaptureKind, string>>>({}));
  const { microphone, camera } = useValue(captures);
  useImperativeHandle(
    ref,
    () => ({
      injectJavaScript: (script) => view.current?.injectJavaScript(script),
      allowCapture(kind) {
        if (!mayOpen(place.current)) return;
        captures.set({ ...captures.get(), [kind]: parseUrl(place.current)?.origin });
      },
    }),
    [mayOpen, captures],
  );

  /**
   * Whether to listen to a message. Android tells only the host that it comes from, so the page's present address has
   * to decide.
   */
  function isHeard(from: string): boolean {
    return mayOpen(from) || (parseUrl(place.current)?.origin === from && mayOpen(place.current));
  }

  return (
    <WebView<CaptureProps>
      key={life}
      ref={view}
      source={nativeSource}
      accessibilityLabel={label}
      injectedJavaScriptBeforeContentLoaded={script}
      injectedJavaScript={script}
      // All addresses are allowed here, because the filter below decides. One that this list leaves out would go to the
      // system, and the filter would not be asked.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        const isOwn = mayOpen(url);
        // Android leaves `isTopFrame` out, since it only asks about the page itself.
        if (!isOwn && isTopFrame !== false) onLeave?.(url);
        return isOwn;
      }}
      onMessage={({ nativeEvent }) => {
        if (isHeard(nativeEvent.url)) onMessage(nativeEvent.data);
      }}
      // Not at its start: with such a one the system's swipe back begins as well.
      onTouchEnd={onTouch}
      onLoadStart={({ nativeEvent: { url } }) => {
        // A page that is given as a text has no web address.
        if (!/^https?:/.test(url)) return;
        place.current = url;
        if (!mayOpen(url)) captures.reset();
      }}
      onLoad={onLoad}
      onError={onFail}
      onHttpError={onFail}
      // One that has crashed by itself would only do so again.
      onRenderProcessGone={({ nativeEvent }) =>
        nativeEvent.didCrash ? onFail() : setLife(life + 1)
      }
      renderError={(_domain, _code, reason) => <PageFailure text={reason || failureText} />}
      domStorageEnabled
      // Else Android hands every page the position as soon as Orvanta itself may have it. Pages ask the app for it.
      geolocationEnabled={false}
      microphoneOrigin={microphone}
      cameraOrigin={camera}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      // Where the page stands in something that scrolls, Android would never let the page itself scroll.
      nestedScrollEnabled
      cacheEnabled={!isFresh}
      style={[styles.page, { backgroundColor: bg }]}
      containerStyle={{ backgroundColor: bg }}
    />
  );
}

function toNativeSource(source: PageSource, script: string) {
  // The script is put into the page's text, because Android runs a separate one only at about the time of the page's
  // own scripts.
  if ('html' in source) {
    return { ...source, html: putFirst(source.html, scriptElement(script)) };
  }
  const { uri, form } = source;
  return form === undefined ? { uri } : { uri, method: 'POST', body: form };
}

const styles = StyleSheet.create({ page: { flex: 1 } });
