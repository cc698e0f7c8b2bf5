import { type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';

/** What the app has run in its pages. A test that looks at it empties it first. */
export const pageScripts: string[] = [];

interface WebViewProps {
  ref?: Ref<{ injectJavaScript(script: string): void }>;
}

/** In place of `react-native-webview`: the page is found by its test id, and its events are called by hand. */
export function WebView({ ref, ...props }: WebViewProps) {
  useImperativeHandle(ref, () => ({ injectJavaScript: (script) => pageScripts.push(script) }));
  return <View testID="page" {...props} />;
}
