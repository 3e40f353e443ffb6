import { dropClick } from './dropClick';

// A plain mouse has no way to scroll sideways. Here it drags whatever a finger could.

/** A mouse that moves less than this has clicked. */
const TREMBLE = 6;
/** A drag of this many pixels turns the page. */
const TURN = 40;

/** Milliseconds after which a turned page stands still. */
const ARRIVED_AFTER = 600;

const CONTROL = 'button, a, [tabindex="0"]';
const FIELD = 'input, textarea, select, video';

const hasOwnText = (element: Element) =>
  [...element.childNodes].some((node) => node.nodeType === Node.TEXT_NODE && node.textContent?.trim());

/** The element that scrolls when a sideways drag begins at `target`, by the rules that browsers have for fingers. */
function stripAt(target: Element) {
  if (target.closest(FIELD)) return undefined;
  // Such a text is marked by dragging.
  if (hasOwnText(target) && !target.closest(CONTROL)) return undefined;
  for (let element: Element | null = target; element; element = element.parentElement) {
    const { overflowX, touchAction } = getComputedStyle(element);
    if (/auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth) return element as HTMLElement;
    if (touchAction === 'none' || touchAction === 'pan-y') return undefined;
  }
  return undefined;
}

/** Ends a drag of pages that stand side by side, and shows the page that the mouse was heading for. */
function turnPage(strip: HTMLElement, from: number, moved: number) {
  const { offsetWidth } = strip.firstElementChild!.firstElementChild as HTMLElement;
  const heading = moved < 0 ? Math.ceil : Math.floor;
  const page = Math.abs(moved) < TURN ? Math.round(from / offsetWidth) : heading(strip.scrollLeft / offsetWidth);
  strip.scrollBy({ left: page * offsetWidth - strip.scrollLeft, behavior: 'smooth' });
  setTimeout(() => held?.strip !== strip && strip.removeAttribute('data-dragged'), ARRIVED_AFTER);
}

interface Drag {
  strip: HTMLElement;
  x: number;
  y: number;
  from: number;
  /** Missing until the mouse has moved far enough. */
  hasPages?: boolean;
}
let held: Drag | undefined;

document.addEventListener('pointerdown', ({ pointerType, button, target, clientX: x, clientY: y }) => {
  const strip = pointerType === 'mouse' && button === 0 ? stripAt(target as Element) : undefined;
  held = strip && { strip, x, y, from: strip.scrollLeft };
});

document.addEventListener('pointermove', ({ clientX, clientY, pointerId }) => {
  if (!held) return;
  const { strip, x, y, from } = held;
  const moved = clientX - x;
  if (held.hasPages === undefined) {
    if (Math.hypot(moved, clientY - y) < TREMBLE) return;
    if (Math.abs(moved) < Math.abs(clientY - y)) {
      held = undefined;
      return;
    }
    strip.setPointerCapture(pointerId);
    held.hasPages = getComputedStyle(strip).scrollSnapType !== 'none';
    // Otherwise the browser would snap back to the page.
    strip.toggleAttribute('data-dragged', true);
  }
  strip.scrollLeft = from - moved;
});

document.addEventListener('pointerup', ({ clientX }) => {
  const { strip, x = 0, from = 0, hasPages } = held ?? {};
  held = undefined;
  if (!strip || hasPages === undefined) return;
  dropClick();
  if (hasPages) turnPage(strip, from, clientX - x);
  else strip.removeAttribute('data-dragged');
});

// Otherwise the browser would select text, or drag a picture away.
const prevent = (event: Event) => held && event.preventDefault();
document.addEventListener('selectstart', prevent);
document.addEventListener('dragstart', prevent);
