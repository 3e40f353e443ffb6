/**
 * A key pressed while a Chinese word is put together belongs to that word. Safari reports the last one after the word has
 * ended, with the code 229.
 */
export const isComposing = ({ isComposing: isWithinWord, keyCode }: Pick<KeyboardEvent, 'isComposing' | 'keyCode'>) =>
  isWithinWord || keyCode === 229;
