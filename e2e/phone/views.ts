type Props = {
  accessibilityLabel?: string;
  text?: string;
  onLayout?: boolean;
  onClick?: boolean;
};

/** What a phone would draw. */
export type NativeView = {
  name: string;
  props: Props;
  /** By which React knows the view when something happens to it. */
  handle: object;
  children: NativeView[];
};

/** What React keeps of a component. The container of all screens is found by its `ref`. */
type Fiber = {
  child: Fiber | null;
  sibling: Fiber | null;
  return: Fiber | null;
  ref?: { isReady?: () => boolean; navigate: (screen: string, params?: object) => void } | null;
};

type Dispatch = (handle: object, event: string, payload: object) => void;

const WINDOW = { x: 0, y: 0, width: 393, height: 785 };
const INSETS = { top: 24, right: 0, bottom: 24, left: 0 };

const getText = ({ props, children }: NativeView): string =>
  props.text ?? children.map(getText).join('');

/** Stands in for the part of React Native that lays views out and draws them. */
export function createViews(report: (error: Error) => void) {
  let dispatch: Dispatch = () => {};
  let views: NativeView[] = [];
  const placed = new Set<object>();

  const find = (fits: (view: NativeView) => boolean, within = views): NativeView[] =>
    within.flatMap((view) => [...(fits(view) ? [view] : []), ...find(fits, view.children)]);

  /** Screens wait for the size of their parts and for the room that the system's bars leave. */
  const place = () => {
    for (const { name, props, handle } of find((view) => !placed.has(view.handle))) {
      placed.add(handle);
      if (props.onLayout) dispatch(handle, 'topLayout', { layout: WINDOW });
      if (name === 'RNCSafeAreaProvider') {
        dispatch(handle, 'topInsetsChange', { insets: INSETS, frame: WINDOW });
      }
    }
  };

  const copy = (view: NativeView, changes: Props = {}, children: NativeView[] = []) => ({
    ...view,
    props: { ...view.props, ...changes },
    children: [...children],
  });

  return {
    uiManager: {
      createNode: (_tag: number, name: string, _root: number, props: Props, handle: object) =>
        copy({ name, props, handle, children: [] }),
      cloneNode: (view: NativeView) => copy(view, {}, view.children),
      cloneNodeWithNewProps: (view: NativeView, props: Props) => copy(view, props, view.children),
      cloneNodeWithNewChildren: (view: NativeView) => copy(view),
      cloneNodeWithNewChildrenAndProps: copy,
      appendChild(parent: NativeView, child: NativeView) {
        // On a phone this ends the app.
        if (child.name === 'RCTRawText' && !parent.name.endsWith('Text')) {
          report(new Error(`"${child.props.text}" stands in ${parent.name}, outside of a text`));
        }
        parent.children.push(child);
      },
      createChildSet: () => [],
      appendChildToSet: (set: NativeView[], child: NativeView) => void set.push(child),
      completeRoot(_root: number, set: NativeView[]) {
        views = set;
        setImmediate(place);
      },
      registerEventHandler: (handler: Dispatch) => void (dispatch = handler),
    },

    /** Opens a screen as the app itself does. */
    navigate({ screen, params }: { screen: string; params?: object }) {
      const [view] = views;
      let root = view?.handle as Fiber | undefined;
      while (root?.return) root = root.return;
      const waiting = [root];
      for (let fiber = waiting.pop(); fiber; fiber = waiting.pop()) {
        if (fiber.ref?.isReady?.()) return fiber.ref.navigate(screen, params);
        waiting.push(...[fiber.sibling, fiber.child].filter((one) => one !== null));
      }
      throw new Error('The app has no navigation yet');
    },

    readScreen: () =>
      find(({ name }) => name === 'RCTText')
        .map(getText)
        .join('\n'),

    /** Taps what has the label or the text; of several, the one that was drawn last. */
    tap(label: string) {
      const isNamed = (view: NativeView) =>
        view.props.accessibilityLabel === label ||
        (view.name === 'RCTText' && getText(view) === label);
      const isTarget = (view: NativeView) =>
        Boolean(view.props.onClick) && find(isNamed, [view]).length > 0;
      const target = find(isTarget).at(-1);
      if (!target) throw new Error(`Nothing on the screen is called "${label}"`);
      dispatch(target.handle, 'topClick', {});
    },
  };
}
