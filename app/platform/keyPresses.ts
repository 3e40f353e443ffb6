// Browsers press <button>s by keys, and react-native-web takes Enter for most other controls. What is left is done here.

const TAKES_SPACE = new Set(['checkbox', 'menuitem', 'option', 'radio', 'switch', 'tab']);

/** A press moves the focus at once to what it has opened. The second of two quick presses would reach that. */
const isShielded = (control: Element) =>
  !control.matches('input, textarea') &&
  [...document.querySelectorAll('[data-testid="tap_shield"]')].some((shield) =>
    shield.parentElement?.contains(control),
  );

/** Whether neither the browser nor react-native-web makes a click of this key. */
function needsClick(control: Element, key: string) {
  const role = control.getAttribute('role') ?? '';
  return ['DIV', 'SPAN'].includes(control.tagName) && (key === ' ' ? TAKES_SPACE.has(role) : role === 'link');
}

document.addEventListener(
  'keydown',
  (event) => {
    if (event.key !== ' ' && event.key !== 'Enter') return;
    const control = event.target as HTMLElement;
    const isDropped = isShielded(control);
    if (!isDropped && !needsClick(control, event.key)) return;
    event.preventDefault();
    event.stopPropagation();
    if (!isDropped) control.click();
  },
  true,
);
