/*
 * Lays out the views of a page a second time with Yoga, the layout engine of React Native, and
 * names those that would vanish on a phone. `readViews` runs in the browser and returns a plain
 * tree of styles and sizes. `build` turns this tree into Yoga nodes and notes a check for each,
 * and the checks run once the layout has been calculated.
 */
import type { Page } from 'playwright-core';
import {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

/** A view as the browser shows it, with the style that phones lay it out by. */
interface Seen {
  name: string;
  style: Record<string, unknown>;
  width: number;
  height: number;
  parts: Seen[];
}

/**
 * Playwright sends the source of this function to the browser, so its helpers have to be inside
 * it, and it can return only plain data.
 */
function readViews(): Seen {
  interface Fiber {
    type?: string | { displayName?: string };
    memoizedProps: { style?: unknown };
    alternate: Fiber | null;
    return?: Fiber;
  }
  /** React keeps two copies of an element, the present one and that of the drawing before. */
  function presentFiber(element: Element) {
    // React ends these keys with a random suffix, so they are found by their beginning.
    const noted = (name: string) =>
      (element as unknown as Record<string, unknown>)[Object.keys(element).find((key) => key.startsWith(name)) ?? ''];
    const fiber = noted('__reactFiber$') as Fiber | undefined;
    // The props noted on the element are the present ones. If the fiber holds others, it is the
    // older copy and its alternate is the right one.
    return fiber?.memoizedProps === noted('__reactProps$') ? fiber : fiber?.alternate;
  }
  /** Which component of the kit has drawn an element. */
  function kindOf(element: Element) {
    // The search stops at the next HTML element above, so an element does not take the style of a
    // component that drew its parent.
    let fiber = presentFiber(element)?.return;
    for (; fiber && typeof fiber.type !== 'string'; fiber = fiber.return) {
      const kind = fiber.type?.displayName ?? '';
      if (['View', 'Text', 'TextInput'].includes(kind)) return { kind, style: [fiber.memoizedProps.style] };
    }
    return undefined;
  }
  function read(element: HTMLElement): Seen {
    const { width, height } = element.getBoundingClientRect();
    const known = !element.inert && element.checkVisibility() ? kindOf(element) : undefined;
    const { position } = getComputedStyle(element);
    // Other elements, such as drawings, keep their size.
    if (!known) return { name: '', style: { width, height, position }, width, height, parts: [] };
    // Styles may be nested lists in which later entries win: `[{ width: 10 }, [{ width: 20 }]]`
    // gives 20. Only a View is read further; a Text counts as one piece.
    return {
      name: element.dataset.testid ?? element.textContent.slice(0, 40),
      style: Object.assign({}, ...known.style.flat(Infinity)),
      width,
      height,
      parts: known.kind === 'View' ? [...element.children].map((part) => read(part as HTMLElement)) : [],
    };
  }
  // The way down follows first children only, so the outermost view has to lie on it.
  let root = document.getElementById('root')!;
  while (!kindOf(root)) root = root.firstElementChild as HTMLElement;
  return read(root);
}

/**
 * Makes Yoga's spelling of keys and values: `flexDirection` becomes `FlexDirection`,
 * `space-between` becomes `SpaceBetween`.
 */
const toName = (text: string) => text.replace(/(^|-)(\w)/g, (_part, _dash, letter: string) => letter.toUpperCase());
const WORDS: Record<string, object> = {
  AlignContent: Align,
  AlignItems: Align,
  AlignSelf: Align,
  Display,
  FlexDirection,
  FlexWrap: { ...Wrap, Nowrap: Wrap.NoWrap },
  JustifyContent: Justify,
  Overflow,
  PositionType: { ...PositionType, Fixed: PositionType.Absolute },
};
const GAPS: Record<string, Gutter> = { Gap: Gutter.All, RowGap: Gutter.Row, ColumnGap: Gutter.Column };
/**
 * Each part is optional. `MarginLeft` gives a kind and an edge, `Top` only an edge, and plain
 * `Width` neither, so it falls through to its own setter.
 */
const AT_EDGE = /^(Margin|Padding|Border|Inset)?(Left|Top|Right|Bottom|Start|End|Horizontal|Vertical)?(Width)?$/;

function setStyle(node: Node, style: Seen['style']) {
  // Styles for which Yoga has no setter, such as `opacity`, are passed over silently.
  const set = (name: string, ...values: unknown[]) =>
    (node as unknown as Record<string, ((...given: unknown[]) => void) | undefined>)[`set${name}`]?.(...values);
  for (const [key, value] of Object.entries(style)) {
    const name = key === 'position' ? 'PositionType' : toName(key);
    const [, kind, edge] = AT_EDGE.exec(name) ?? [];
    // Words are looked up first, because the later branches take only numbers, percentages and
    // `auto`, which leaves out colours. So `marginLeft: 8` sets the margin at the left edge, and
    // `top: 10` the position at the top.
    if (name in WORDS) {
      const word = Object.entries(WORDS[name]).find(([known]) => known === toName(String(value)));
      if (word) set(name, word[1]);
    } else if (/^overflow[XY]$/.test(key)) set('Overflow', Overflow.Scroll);
    else if (typeof value !== 'number' && !/^(auto|[-\d.]+%)$/.test(String(value))) continue;
    else if (name in GAPS) set('Gap', GAPS[name], value);
    else if (kind || edge) set(!kind || kind === 'Inset' ? 'Position' : kind, Edge[(edge ?? 'All') as 'All'], value);
    else set(name, value);
  }
}

/** Finds views that have a size in a browser, but no width or no height on phones, whose layout has other rules. */
export async function missingOnPhones(page: Page) {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  // As React Native sets it.
  config.setErrata(Errata.All);
  const missing: string[] = [];
  // Sizes are known only after the whole tree has been calculated, so the checks are collected
  // until then.
  const checks: (() => void)[] = [];

  function build({ name, style, width, height, parts }: Seen): Node {
    const node = yoga.Node.create(config);
    setStyle(node, style);
    // Yoga allows a measuring function only on nodes without children. A leaf keeps its browser
    // size but is no wider than the room offered: 120 becomes 100 if 100 is offered. NaN means
    // that there is no limit.
    if (parts.length) parts.forEach((part, place) => node.insertChild(build(part), place));
    else node.setMeasureFunc((most) => ({ width: Number.isNaN(most) ? width : Math.min(width, most), height }));
    checks.push(() => {
      // A view of 120 by 40 that Yoga makes 120 by 0 is reported. Views without a name, or with a
      // side of at most 2 pixels in the browser, are left out.
      const layout = node.getComputedLayout();
      if (name && Math.min(width, height) > 2 && Math.min(layout.width, layout.height) < 1) missing.push(name);
    });
    return node;
  }
  // The compiler of the journeys adds calls of this helper to functions.
  await page.evaluate('globalThis.__name = (named) => named');
  const seen = await page.evaluate(readViews);
  const root = build(seen);
  root.calculateLayout(seen.width, seen.height, Direction.LTR);
  checks.forEach((check) => check());
  // Yoga's nodes lie in WebAssembly memory, which is not collected by itself. They can be freed
  // only after the checks have read them.
  root.freeRecursive();
  return missing;
}
