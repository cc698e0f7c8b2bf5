import type { Engine } from './engine.ts';
import type { WebViews } from './web-views.ts';

export interface View {
  tag: number;
  kind: string;
  props: { accessibilityState?: { disabled?: boolean }; [name: string]: unknown };
  children: View[];
  /** By which the app knows it. */
  handle: unknown;
}

export type Fire = (view: View, event: string, payload?: object) => void;

type Measured = (x: number, y: number, width: number, height: number) => void;

export const SCREEN = { width: 412, height: 892 };

/**
 * Keeps the tree of views that the app wants on the screen, and tells the app what happens to them. Nothing is laid
 * out: each view is as wide as the screen, and what scrolls is so high that lists draw many of their rows.
 */
export function createViews(engine: Engine, pages: WebViews) {
  const latest = new Map<number, View>();
  let roots: View[] = [];
  let dispatch: (handle: unknown, event: string, payload: object) => void;

  /** At once: what is pressed may be replaced by another view a moment later. */
  const fire: Fire = ({ tag }, event, payload) =>
    engine.attempt(() => dispatch(latest.get(tag)?.handle, event, { target: tag, ...payload }));

  function put(view: View): View {
    latest.set(view.tag, view);
    return view;
  }
  /** React changes no view: it has a copy made. A property that is null is no longer there. */
  function copy(view: View, children: View[], changes: object = {}): View {
    const props = Object.entries({ ...view.props, ...changes }).filter(
      ([, value]) => value !== null,
    );
    return put({ ...view, children, props: Object.fromEntries(props) });
  }
  const heightOf = ({ kind }: View) => (/Scroll|Screen/.test(kind) ? 6000 : 120);

  engine.globals.nativeFabricUIManager = {
    createNode(tag: number, kind: string, _root: number, props: object | null, handle: unknown) {
      const view = put({ tag, kind, props: { ...props }, children: [], handle });
      const layout = { x: 0, y: 0, width: SCREEN.width, height: heightOf(view) };
      if (view.props.onLayout) engine.soon(() => fire(view, 'topLayout', { layout }));
      if (kind === 'RNCSafeAreaProvider') {
        const insets = { top: 24, bottom: 24, left: 0, right: 0 };
        const frame = { x: 0, y: 0, ...SCREEN };
        engine.soon(() => fire(view, 'topInsetsChange', { insets, frame }));
      }
      return view;
    },
    cloneNodeWithNewChildren: (view: View) => copy(view, []),
    cloneNodeWithNewProps: (view: View, changes: object) => copy(view, view.children, changes),
    cloneNodeWithNewChildrenAndProps: (view: View, changes: object) => copy(view, [], changes),
    appendChild(parent: View, child: View) {
      if (child.kind === 'RCTRawText' && !parent.kind.includes('Text')) {
        engine.onError(`Text outside of a text, which ends the app: ${child.props.text}`);
      }
      parent.children.push(child);
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot(_root: number, set: View[]) {
      roots = set;
      pages.show(shown(roots), fire);
    },
    registerEventHandler(handler: typeof dispatch) {
      dispatch = handler;
    },
    dispatchCommand: pages.command,
  };

  const modules = {
    NativeDOMCxx: {
      measureLayout: (view: View, _from: View, _onFail: () => void, tell: Measured) =>
        engine.soon(() => tell(0, 0, SCREEN.width, heightOf(view))),
    },
    NativeAnimatedModule: {
      // With it the app would speak in numbers.
      queueAndExecuteBatchedOperations: null,
      /** Whatever moves is there at once. */
      startAnimatingNode: (
        _animation: number,
        _node: number,
        { toValue: value }: { toValue: number },
        onEnd: (end: object) => void,
      ) => engine.soon(() => onEnd({ finished: true, value })),
    },
  };
  return { fire, inFront: () => inFront(roots), modules };
}

/** The views and all below them, but what is hidden or lies under another screen. */
function shown(views: View[]): View[] {
  return views.flatMap((view) => {
    const { kind, props, children } = view;
    if (props.display === 'none' || props.activityState === 0) return [];
    return [view, ...shown(kind === 'RNSScreenStack' ? children.slice(-1) : children)];
  });
}

/** What a finger can reach: the sheet on top, which comes first, with all that it holds, else the whole screen. */
function inFront(roots: View[]): View[] {
  const all = shown(roots);
  const sheet = all.findLast(({ kind }) => kind === 'ModalHostView');
  return sheet ? shown([sheet]) : all;
}
