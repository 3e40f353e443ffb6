const lengthOf = (text: string) => text.replace(/\s/g, '').length;

/**
 * A browser puts the caret last when a field comes to show something else than was typed. Called on such a change of a
 * number in groups, this brings it back behind the character where it was.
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
