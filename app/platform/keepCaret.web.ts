const lengthOf = (text: string) => text.replace(/\s/g, '').length;

/**
 * When a field shows something other than what was typed, such as a number in groups, the browser moves the caret to
 * the end. This puts it back behind the character where it was.
 */
export function keepCaret(input: unknown) {
  const field = input as HTMLInputElement | null;
  if (!field) return;
  const before = lengthOf(field.value.slice(0, field.selectionEnd ?? undefined));
  queueMicrotask(() => {
    let caret = 0;
    while (lengthOf(field.value.slice(0, caret)) < before && caret < field.value.length) caret++;
    field.setSelectionRange(caret, caret);
  });
}
