import { IosDialogs } from './IosDialogs.mjs';
import { isHidden } from './nameOf.mjs';

/**
 * React Native's renderer asks a phone for views, joins them to trees and hands each finished tree over. Here nobody
 * sees it, so every view has the same box.
 */
export class Renderer {
  tree = [];
  #dispatch;
  #known = new Set();

  constructor(phone) {
    this.phone = phone;
    this.box = [0, 0, phone.screen.width, 100];
    this.dialogs = phone.native.system === 'ios' ? new IosDialogs(phone) : undefined;
    const clone = (node, props, children) => ({ ...node, props: { ...node.props, ...props }, children });
    this.manager = {
      createNode: (tag, view, _root, props, handle) => {
        const { views } = phone.native;
        if (!views.has(view) && !views.has(view.replace(/^RCT/, ''))) phone.report(`There is no native view ${view}.`);
        return { tag, view, props: props ?? {}, handle, children: [] };
      },
      cloneNode: node => clone(node, {}, [...node.children]),
      cloneNodeWithNewProps: (node, props) => clone(node, props, [...node.children]),
      cloneNodeWithNewChildren: node => clone(node, {}, []),
      cloneNodeWithNewChildrenAndProps: (node, props) => clone(node, props, []),
      appendChild: (node, child) => node.children.push(child),
      createChildSet: () => [],
      appendChildToSet: (set, child) => set.push(child),
      completeRoot: (_root, set) => this.#show(set),
      registerEventHandler: dispatch => {
        this.#dispatch = dispatch;
      },
      measure: (_node, answer) => answer(...this.box, 0, 0),
      measureInWindow: (_node, answer) => answer(...this.box),
      measureLayout: (_node, _parent, _fail, answer) => answer(...this.box),
      sendAccessibilityEvent() {},
      setIsJSResponder() {},
      dispatchCommand() {},
      setNativeProps() {},
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 2,
      unstable_IdleEventPriority: 3,
      unstable_getCurrentEventPriority: () => this.priority,
    };
  }

  /** Every view with those around it, the outermost first. */
  *visit(nodes = this.tree, parents = []) {
    for (const node of nodes) {
      yield { node, parents };
      yield* this.visit(node.children, [...parents, node]);
    }
  }

  #show(tree) {
    this.tree = tree;
    const all = [...this.visit()];
    this.dialogs?.update(all.filter(({ node }) => isDialog(node)));
    const [x, y, width, height] = this.box;
    const fresh = all.filter(({ node }) => !this.#known.has(node.tag));
    this.#known = new Set(all.map(({ node }) => node.tag));
    this.phone.clock.after(0, () => {
      for (const { node } of fresh) {
        if (node.props.onLayout) this.send(node, 'topLayout', { layout: { x, y, width, height } });
        if (node.view === 'RNCSafeAreaProvider') this.send(node, 'topInsetsChange', this.phone.safeArea);
      }
    });
  }

  send(node, event, value) {
    this.phone.guard(() => this.#dispatch(node.handle, event, { target: node.tag, ...value }));
  }

  /** The user's own events are answered at once. */
  #sendFromUser(node, events) {
    this.priority = 1;
    for (const [event, value] of events) this.send(node, event, value);
    this.priority = 0;
  }

  touch(node) {
    const touch = {
      target: node.tag,
      identifier: 0,
      pageX: 1,
      pageY: 1,
      locationX: 1,
      locationY: 1,
      timestamp: this.phone.clock.now,
    };
    const event = touches => ({ ...touch, touches, changedTouches: [touch] });
    this.#sendFromUser(node, [
      ['topTouchStart', event([touch])],
      ['topTouchEnd', event([])],
    ]);
  }

  #eventCount = 0;
  type(field, text) {
    const change = { text, eventCount: ++this.#eventCount };
    this.#sendFromUser(field, [
      ['topFocus', {}],
      ['topChange', change],
      ['topBlur', {}],
    ]);
  }

  /** What a screen reader would find on top: the last dialog, or the app where none is open. */
  find(matches) {
    const dialog = [...this.visit()].findLast(({ node }) => isDialog(node) && this.dialogs?.isShown(node) !== false);
    return [...this.visit(dialog ? [dialog.node] : this.tree)]
      .filter(({ node, parents }) => !parents.some(isHidden) && matches(node))
      .map(({ node }) => node);
  }
}

const isDialog = node => node.view === 'RCTModalHostView';
