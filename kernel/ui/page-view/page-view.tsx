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

/** The package has them by its patch: Android alone would let every page listen and look, once Orvanta itself may. */
interface CaptureProps {
  /** Whose frames may listen. Without it none may. */
  microphoneOrigin?: string;
  cameraOrigin?: string;
}

export function PageView(props: PageViewProps) {
  const { ref, label, mayOpen, onLeave, isFresh, failureText } = props;
  const { onMessage, onLoad, onFail } = props;
  const [{ source, script }] = useState(props);
  const [nativeSource] = useState(() => toNativeSource(source, script));
  const view = useRef<WebView<CaptureProps>>(null);
  /** Where the page is by now. Redirects and forms lead on unasked. */
  const place = useRef('html' in source ? source.baseUrl : source.uri);
  const { bg } = useColors();
  /** Android ends a page that the user has left when it needs the memory, and leaves an empty view. */
  const [life, setLife] = useState(0);
  // A cell's news are drawn before anything else goes on: a page that is told of its right can use it at once.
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

  /** Of a message Android tells no more than the host that it comes from. */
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
      // The filter below decides. What this list does not name would go to the system unasked.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        const isOwn = mayOpen(url);
        // Android leaves it out, and asks about the page itself alone.
        if (!isOwn && isTopFrame !== false) onLeave?.(url);
        return isOwn;
      }}
      onMessage={({ nativeEvent }) => {
        if (isHeard(nativeEvent.url)) onMessage(nativeEvent.data);
      }}
      onLoadStart={({ nativeEvent: { url } }) => {
        // A page that is given as a text has none of its own.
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
  // Android runs what it is given apart only at about the time of the page's own scripts.
  if ('html' in source) {
    return { ...source, html: putFirst(source.html, scriptElement(script)) };
  }
  const { uri, form } = source;
  return form === undefined ? { uri } : { uri, method: 'POST', body: form };
}

const styles = StyleSheet.create({ page: { flex: 1 } });
