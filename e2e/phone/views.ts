/*
 * Keeps the page as a tree of plain objects, which React's renderer creates, clones and appends to
 * through the layer until completeRoot makes a finished set the page. On the way, views and their
 * children are checked, and what a phone would refuse goes to the problems. Completing a root also
 * sends layout events back through the handler React registered, with the same rough sizes that
 * the measuring functions answer. From outside, the page is read with allViews and touched with
 * sendEvent, which uses that handler too.
 */
import type { LinkedCode } from './linked';
import type { Problems } from './problems';

/** React's own record of a piece of the page: the view layer hands it back with each event. */
interface Fiber {
  type: unknown;
  return: Fiber | null;
}

export interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  fiber: Fiber;
  children: View[];
}

type SendEvent = (fiber: Fiber, event: string, details: object) => void;

const texts = ['RCTText', 'RCTVirtualText', 'RCTSelectableText'];

/** The views that React Native itself draws on Android. */
const ownViews = new Set([
  ...texts,
  'RCTRawText',
  'RCTView',
  'RCTImageView',
  'RCTScrollView',
  'RCTModalHostView',
  'RCTSafeAreaView',
  'AndroidHorizontalScrollView',
  'AndroidHorizontalScrollContentView',
  'AndroidProgressBar',
  'AndroidSwipeRefreshLayout',
  'AndroidSwitch',
  'AndroidTextInput',
]);

const width = 360;
const screenHeight = 780;

/** No real layout: enough that lists find room for several rows and rows have different heights. */
function heightOf({ name, props, children }: View): number {
  if (typeof props.height === 'number') return props.height;
  // Counts as a whole screen whatever stands in it, so two such views in a column make 1560.
  if (props.flex || props.flexGrow || name === 'RCTScrollView') return screenHeight;
  if (texts.includes(name)) return 20;
  const heights = children.map(heightOf);
  // Children of 20 and 48 make a row of 48 but a column of 68. Without children it is 0 either
  // way, which the extra 0 ensures for Math.max.
  return props.flexDirection === 'row'
    ? Math.max(0, ...heights)
    : heights.reduce((sum, height) => sum + height, 0);
}

/** The components around a piece of the page, from the inside out. */
function describePlace(fiber: Fiber): string {
  const names: string[] = [];
  // Climbs to the root or to four different names. Types that aren't functions, such as the string
  // of a native view, are passed over, and a component nested in itself is named once.
  for (let at: Fiber | null = fiber; at && names.length < 4; at = at.return) {
    const name = typeof at.type === 'function' && at.type.name;
    if (name && !names.includes(name)) names.push(name);
  }
  return names.join(' < ');
}

/** Styles that only a browser understands reach the phone's layout as texts. */
const webLength = /^(-?[\d.]+(px|r?em|v[wh])|calc\(.*\)|(min|max|fit)-content)$/;

/** Stands in for React Native's native view layer: keeps what is drawn, and looks at it. */
export function createViewLayer(linked: LinkedCode, problems: Problems) {
  let page: View[] = [];
  let made = 0;
  const measured = new Set<number>();
  // Until React registers its handler, events go nowhere.
  let sendEvent: SendEvent = () => undefined;

  function checkView({ name, props, fiber }: View) {
    if (!ownViews.has(name) && !linked.names.has(name) && !name.startsWith('ViewManagerAdapter_')) {
      // The null matters: left out, it would become a new Error in Problems, and the stack of this
      // check would be added to the place already told.
      problems.add(`No linked library draws the view ${name}, in ${describePlace(fiber)}`, null);
    }
    for (const [style, value] of Object.entries(props)) {
      // Catches '12px', '1.5rem' and 'calc(100% - 8px)' but lets '50%' pass. Raw text is left out
      // because a farmer may well read "12px" on the screen.
      if (name !== 'RCTRawText' && typeof value === 'string' && webLength.test(value)) {
        problems.add(`The phone knows no ${style}: ${value}, in ${describePlace(fiber)}`, null);
      }
    }
  }

  function checkChild(parent: View, { name, props, fiber }: View) {
    if (name === 'RCTRawText' && !texts.includes(parent.name)) {
      const text = JSON.stringify(props.text);
      problems.add(`Text outside of <Text>: ${text}, in ${describePlace(fiber)}`, null);
    }
  }

  function tellLayout(view: View) {
    // Told once for each tag. Clones keep their tag, so an onLayout that makes the app draw again
    // doesn't set off an endless round.
    if (view.props.onLayout && !measured.has(view.tag)) {
      measured.add(view.tag);
      const layout = { x: 0, y: 0, width, height: heightOf(view) };
      // Waits until the running code is through: sent at once, the event would reach the app in
      // the middle of completeRoot.
      queueMicrotask(() => sendEvent(view.fiber, 'topLayout', { layout }));
    }
    view.children.forEach(tellLayout);
  }

  const frameOf = (view: View) => [0, 0, width, heightOf(view)] as const;
  type Answer = (...frame: number[]) => void;
  const measuring = {
    getBoundingClientRect: frameOf,
    // The two zeros are the place on the page, which measure tells after the frame;
    // measureInWindow has only the four values of the frame.
    measure: (view: View, answer: Answer) => answer(...frameOf(view), 0, 0),
    measureInWindow: (view: View, answer: Answer) => answer(...frameOf(view)),
    measureLayout: (view: View, _other: View, _failed: unknown, answer: Answer) =>
      answer(...frameOf(view)),
  };

  const cloneNodeWithNewProps = (view: View, props: object): View => {
    // The new props are laid over the old ones, so a prop that isn't mentioned stays. The array of
    // children is shared with the view it was cloned from.
    const clone = { ...view, props: { ...view.props, ...props } };
    checkView(clone);
    return clone;
  };

  const layer = {
    ...measuring,
    createNode(tag: number, name: string, _root: number, props: object, fiber: Fiber): View {
      const view = { tag, name, props: { ...props }, fiber, children: [] };
      if (name !== 'RCTRawText') made += 1;
      checkView(view);
      return view;
    },
    cloneNodeWithNewProps,
    // The children follow one by one.
    cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
    // The empty array must be a new one: appendChild pushes in place, and would otherwise add to
    // the view that still stands on the page.
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => ({
      ...cloneNodeWithNewProps(view, props),
      children: [],
    }),
    appendChild(parent: View, child: View) {
      checkChild(parent, child);
      parent.children.push(child);
      return parent;
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot(_root: number, views: View[]) {
      page = views;
      views.forEach(tellLayout);
    },
    registerEventHandler: (handler: SendEvent) => void (sendEvent = handler),
    setNativeProps() {},
    dispatchCommand() {},
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    configureNextLayoutAnimation() {},
    findShadowNodeByTag_DEPRECATED: () => null,
    compareDocumentPosition: () => 0,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_DefaultEventPriority: 32,
    unstable_IdleEventPriority: 268_435_456,
    unstable_getCurrentEventPriority: () => 32,
  };

  // A parent comes before its children, in the order in which they are drawn.
  const all = (views: View[]): View[] => views.flatMap((view) => [view, ...all(view.children)]);
  return {
    layer,
    measuring,
    /** Rises while the app still has something new to draw; another text is nothing new. */
    countNewViews: () => made,
    allViews: () => all(page),
    sendEvent: (view: View, event: string, details: object) =>
      sendEvent(view.fiber, event, details),
  };
}
