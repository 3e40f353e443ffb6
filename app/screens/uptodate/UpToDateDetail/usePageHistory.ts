import { useRef } from 'react';
import { readPage } from '../../../components/UpToDate/readPage';
import { search_domain } from '../../../state/uptodate/utdConstants';

interface Page {
  title?: string;
  uri: string;
}

/** The pages that the member went through, and what counts as read of them. */
export function usePageHistory(first: Page) {
  const pages = useRef([first]);
  const add = (page: Page) => {
    pages.current.push(page);
    readPage(page.uri);
  };
  return {
    /** A link to a related article was tapped. */
    follow: (uri: string) => add({ uri }),
    /** A page has come: counted unless a tapped link has told of it, or it is the same article further down. */
    arrive(title: string, url: string) {
      const last = pages.current.at(-1)!;
      if (url.startsWith(`${search_domain}/login`)) return;
      if (title !== last.title && url.split('#')[0] !== last.uri) add({ title, uri: url });
    },
    /** Gives whether there was a page to go back to. */
    stepBack() {
      if (pages.current.length < 2) return false;
      pages.current.pop();
      return true;
    },
  };
}
