import { COPYRIGHT_TYPE } from '../../../state/feeds/feedEnums';

const END = '</p>';

/** Names the lines of an article that tell of author, source and rights, so that the page can draw them apart. */
export function markArticle(html = '', articleType: string = COPYRIGHT_TYPE.Default) {
  if (articleType !== COPYRIGHT_TYPE.Original && articleType !== COPYRIGHT_TYPE.Reprinted) return html;
  const pieces = html.split(END);
  const mark = (at: number, name: string) => {
    // The last piece is what follows the last paragraph.
    if (at >= 0 && at < pieces.length - 1) pieces[at] = pieces[at].replace('<p>', `<p class="${name}">`);
  };
  if (articleType === COPYRIGHT_TYPE.Reprinted) {
    mark(0, 'author');
    mark(1, 'source');
  }
  mark(pieces.length - 2, 'copyright');
  return pieces.join(END);
}
