// Browsers press <button>s by keys, and react-native-web takes Enter for most other controls. What is left is done here.

const TAKES_SPACE = new Set(['checkbox', 'menuitem', 'option', 'radio', 'switch', 'tab']);

document.addEventListener(
  'keydown',
  (event) => {
    const control = event.target as HTMLElement;
    const role = control.getAttribute('role') ?? '';
    if (!['DIV', 'SPAN'].includes(control.tagName)) return;
    if (event.key === ' ' ? !TAKES_SPACE.has(role) : event.key !== 'Enter' || role !== 'link') return;
    event.preventDefault();
    event.stopPropagation();
    control.click();
  },
  true,
);
