import { cutAtWords } from './HeightLightWords';

test.each([
  ['Pain medicine and PAIN care', ['pain'], ['', 'Pain', ' medicine and ', 'PAIN', ' care']],
  ['疼痛科与疼痛', ['疼痛'], ['', '疼痛', '科与', '疼痛', '']],
  ['painless', ['pain', 'painless'], ['', 'painless', '']],
  ['C++ (draft) a.b', ['c++', '(draft)', 'a.b'], ['', 'C++', ' ', '(draft)', ' ', 'a.b', '']],
  ['nothing marked', ['', ' '], ['nothing marked']],
])('%s', (text, words, pieces) => expect(cutAtWords(text, words)).toEqual(pieces));
