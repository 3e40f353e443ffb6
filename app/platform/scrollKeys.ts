// Browsers scroll what the focus is in. From a bar, which stands beside the page, these keys would move nothing.

/** How far, in heights of the page. */
const STEPS: Record<string, number> = {
  ArrowDown: 0.06,
  ArrowUp: -0.06,
  PageDown: 0.9,
  PageUp: -0.9,
  ' ': 0.9,
  End: 1e4,
  Home: -1e4,
};

const TAKES_KEYS = 'input, textarea, select, video, audio, [role="slider"]';
const TAKES_SPACE = 'button, a, [role]:not(h1)';

function pageAround(element: Element | null) {
  for (let view = element; view; view = view.parentElement)
    if (view.scrollHeight > view.clientHeight && /auto|scroll/.test(getComputedStyle(view).overflowY)) return view;
  return undefined;
}

document.addEventListener('keydown', (event) => {
  const { key, defaultPrevented, altKey, ctrlKey, metaKey, shiftKey } = event;
  const control = event.target as Element;
  if (!STEPS[key] || defaultPrevented || altKey || ctrlKey || metaKey) return;
  if (control.matches(TAKES_KEYS) || (key === ' ' && control.matches(TAKES_SPACE)) || pageAround(control)) return;
  const page = pageAround(document.elementFromPoint(innerWidth / 2, innerHeight / 2));
  if (!page) return;
  event.preventDefault();
  // A chat stands on its head.
  const direction = new DOMMatrix(getComputedStyle(page).transform).d;
  const step = key === ' ' && shiftKey ? -STEPS[key] : STEPS[key];
  page.scrollBy({ top: step * page.clientHeight * direction });
});
