import {
  type CSSProperties,
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { isRecord } from '@/kernel/net/values';
import { openOutside } from '@/kernel/platform/open-outside';
import { stageIsFree, subscribeStage } from '@/kernel/stage/stage';
import { followFrameStorage, keepFrameStorage } from './frame-storage';
import type { FramePage } from './open-frame-page';
import type { PageViewHandle } from './page-view-types';

/**
 * Without "allow-same-origin": a page must not reach what the app keeps in this browser. Nor may its windows escape the
 * sandbox: in Firefox they could lead the app's own window elsewhere.
 */
const SANDBOX = 'allow-scripts allow-forms allow-modals allow-downloads allow-popups';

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

  const isClosed = useFocusAbove(frame, props.onReload);

  function run(text: string) {
    if (port.current) port.current.postMessage(text);
    else waiting.current.push(text);
  }
  useImperativeHandle(ref, () => ({ injectJavaScript: run }));

  // What comes over the page would lie unseen below one that fills the screen.
  useEffect(
    () =>
      subscribeStage(() => {
        const isFull = document.fullscreenElement === frame.current && frame.current !== null;
        if (isFull && !stageIsFree()) void document.exitFullscreen();
      }),
    [],
  );

  const hear = useEffectEvent((data: Record<string, unknown>) => {
    if (data.touched === true) props.onTouch?.();
    if (typeof data.said === 'string') props.onMessage(data.said);
    if (typeof data.wants === 'string') props.onLink(data.wants);
    // A press on the app itself must not open a page's tab.
    const isPressed = document.activeElement === frame.current;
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
      sandbox={SANDBOX}
      allow="autoplay; fullscreen; accelerometer; gyroscope"
      srcDoc={page.kind === 'document' ? page.html : undefined}
      src={page.kind === 'address' ? page.uri : undefined}
      onLoad={onFrameLoad}
      style={PAGE}
    />
  );
}

const LOOK_MS = 50;

/**
 * A page can take the focus at any time, hidden or not, and would get what people type into a sheet over it or into
 * another app. One that does is hidden until nothing stands over it, and the focus goes back. One that takes it again is
 * closed until then. Tells whether it is. No event tells that the focus goes from one frame to another.
 */
function useFocusAbove(frame: RefObject<HTMLIFrameElement | null>, reopen: () => void): boolean {
  const [isClosed, setClosed] = useState(false);
  const open = useEffectEvent(reopen);
  useEffect(() => {
    const place = frame.current?.parentElement;
    const isFree = () => stageIsFree() && !!place?.getClientRects().length;
    let takes = 0;
    let last: Element | null = null;
    let before: Element | null = null;
    function look() {
      const page = frame.current;
      const focused = document.activeElement;
      if (page && focused === page) {
        const isTaken = before !== page;
        // Hidden with the focus in it, it would still get what people type.
        if (!isFree() && (isTaken || !page.getClientRects().length)) giveBack(page, isTaken);
      } else if (focused !== document.body) last = focused;
      before = document.activeElement;
      if (takes === 0 || !isFree()) return;
      takes = 0;
      if (page) page.style.removeProperty('display');
      else open();
    }
    function giveBack(page: HTMLElement, isTaken: boolean) {
      if (isTaken) {
        takes += 1;
        page.style.display = 'none';
      }
      if (takes > 1) setClosed(true);
      page.blur();
      setTimeout(() => last instanceof HTMLElement && last.focus());
    }
    const timer = setInterval(look, LOOK_MS);
    window.addEventListener('blur', look);
    return () => {
      clearInterval(timer);
      window.removeEventListener('blur', look);
    };
  }, [frame]);
  return isClosed;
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
