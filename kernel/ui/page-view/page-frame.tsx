import {
  type CSSProperties,
  type Ref,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import { isRecord } from '@/kernel/net/values';
import { openOutside } from '@/kernel/platform/open-outside';
import { frameSandbox } from './frame-sandbox';
import { followFrameStorage, keepFrameStorage } from './frame-storage';
import type { FramePage } from './open-frame-page';
import { useFocusGuard, useFullscreenGuard } from './page-frame-guard';
import type { PageViewHandle } from './page-view-types';
import { useIsCovered } from './use-is-covered';

const LAST_WORD_MS = 500;

interface PageFrameProps {
  ref?: Ref<PageViewHandle>;
  page: FramePage;
  label: string;
  storageName: string;
  /** Runs once the page has loaded. It ran before as well, as a part of the page's text. */
  script: string;
  onMessage: (message: string) => void;
  onTouch?: () => void;
  /** The page has loaded itself again. It began with what it had kept when it was opened, which may be out of date. */
  onReload: () => void;
  onLink: (address: string) => void;
  onLoad: () => void;
}

/** One page in a browser. Give each a `key`: in the frame of another it would be taken for that one. */
export function PageFrame(props: PageFrameProps) {
  const { ref, page, label, storageName, script, onLoad } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const port = useRef<MessagePort>(null);
  const waiting = useRef<string[]>([]);
  const name = useId();

  function run(text: string) {
    if (port.current) port.current.postMessage(text);
    else waiting.current.push(text);
  }
  useImperativeHandle(ref, () => ({ injectJavaScript: run }));

  const isCovered = useIsCovered();
  const isClosed = useFocusGuard(frame, { isCovered, run, reopen: props.onReload });
  useFullscreenGuard(frame, isCovered);

  const hear = useEffectEvent((data: Record<string, unknown>) => {
    if (data.touched === true) props.onTouch?.();
    if (typeof data.said === 'string') props.onMessage(data.said);
    if (typeof data.wants === 'string') props.onLink(data.wants);
    // A press on the app itself must not open a page's tab, nor a key pressed in a sheet over the page, which can take the
    // focus for a moment.
    const isPressed = document.activeElement === frame.current && !isCovered;
    if (typeof data.opens === 'string' && /^https?:/.test(data.opens) && isPressed) {
      void openOutside(data.opens);
    }
  });

  const reload = useEffectEvent(() => props.onReload());

  // A layout effect, because it has to listen before the browser loads the page, which speaks at once.
  useLayoutEffect(() => {
    if (page.kind !== 'document') return;
    function listen({ source, data, ports: [given] }: MessageEvent<unknown>) {
      if (source !== frame.current?.contentWindow || !isRecord(data)) return;
      // What the frame shows after this page is a stranger, and doesn't know the key.
      if (data.key !== page.key) return;
      if (!given) return hear(data);
      if (port.current) return reload();
      port.current = given;
      given.onmessage = ({ data: told }: MessageEvent<unknown>) => {
        // Kept even when the frame is gone: the page's last change may arrive that late.
        if (isRecord(told)) keepFrameStorage(storageName, told.kept);
      };
      for (const text of waiting.current.splice(0)) given.postMessage(text);
    }
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [page, storageName]);

  useEffect(() => {
    if (page.kind !== 'document') return;
    return followFrameStorage(storageName, (kept) => port.current?.postMessage({ kept }));
  }, [page, storageName]);

  // The page that answers a form has no port, so all messages of the frame count, but only while that page loads: what
  // the frame shows later may be anybody's.
  const loads = useRef(0);
  const isHeard = useRef(true);
  useEffect(() => {
    if (page.kind !== 'form') return;
    function listen({ source, data }: MessageEvent<unknown>) {
      if (source === frame.current?.contentWindow && isHeard.current) hear({ said: data });
    }
    window.addEventListener('message', listen);
    sendForm(page, name);
    return () => window.removeEventListener('message', listen);
  }, [page, name]);

  function onFrameLoad() {
    loads.current += 1;
    // On a busy phone, messages sent while the page loaded arrive after its load event.
    if (loads.current > 1) isHeard.current = false;
    else setTimeout(() => (isHeard.current = false), LAST_WORD_MS);
    if (page.kind === 'document') run(script);
    onLoad();
  }

  if (isClosed) return null;
  return (
    <iframe
      ref={frame}
      name={name}
      title={label}
      sandbox={frameSandbox()}
      allow="autoplay; fullscreen; accelerometer; gyroscope"
      srcDoc={page.kind === 'document' ? page.html : undefined}
      src={page.kind === 'address' ? page.uri : undefined}
      onLoad={onFrameLoad}
      style={PAGE}
    />
  );
}

function sendForm({ uri, form }: { uri: string; form: string }, target: string) {
  const element = document.createElement('form');
  Object.assign(element, { method: 'POST', action: uri, target, hidden: true });
  for (const [name, value] of new URLSearchParams(form)) {
    element.append(Object.assign(document.createElement('input'), { name, value }));
  }
  document.body.append(element);
  element.submit();
  element.remove();
}

const PAGE: CSSProperties = { flex: 1, width: '100%', border: 0 };
