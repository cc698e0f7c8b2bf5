import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { putFirst, scriptElement } from './head-script';
import { PageFailure } from './page-failure';
import type { PageSource, PageViewProps } from './page-view-types';

export function PageView(props: PageViewProps) {
  const { ref, label, mayOpen, isFresh, failureText, onMessage, onLoad, onFail } = props;
  const [{ source, script }] = useState(props);
  const [nativeSource] = useState(() => toNativeSource(source, script));
  const view = useRef<WebView<object>>(null);
  const { bg } = useColors();
  useImperativeHandle(
    ref,
    () => ({ injectJavaScript: (script) => view.current?.injectJavaScript(script) }),
    [],
  );

  return (
    // The package's own default for its type parameter leaves no props at all.
    <WebView<object>
      ref={view}
      source={nativeSource}
      accessibilityLabel={label}
      injectedJavaScriptBeforeContentLoaded={script}
      injectedJavaScript={script}
      // The filter below decides. What this list does not name would go to the system unasked.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => mayOpen(url)}
      onMessage={({ nativeEvent }) => {
        if (mayOpen(nativeEvent.url)) onMessage(nativeEvent.data);
      }}
      onLoad={onLoad}
      onError={onFail}
      onHttpError={onFail}
      renderError={(_domain, _code, reason) => <PageFailure text={reason || failureText} />}
      domStorageEnabled
      allowsInlineMediaPlayback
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
