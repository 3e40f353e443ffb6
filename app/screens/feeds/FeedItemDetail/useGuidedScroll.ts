import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ListHandle } from '../../../components/List/listProps';

interface Targets {
  toComments: boolean;
  toTranslation?: boolean;
}

const SETTLING_TIME = 300;
/** Until then an article has its height and the first comments are there. */
const GUIDED_TIME = 3000;
const TRANSLATION_DELAY = 100;
/** Until then a new comment has its row. */
const ROW_DELAY = 50;

/** Shows the comments or the translation at once, and stays with them while what stands above them is still growing. */
export function useGuidedScroll({ toComments, toTranslation }: Targets) {
  const list = useRef<ListHandle>(null);
  const headerHeight = useRef(0);
  const isGuided = useRef(false);
  const isByMember = useRef(false);

  const showComments = (animated: boolean) => list.current?.scrollToOffset({ offset: headerHeight.current, animated });
  const keepPlace = () => {
    if (isGuided.current) showComments(false);
  };

  useEffect(() => {
    if (!toComments) return;
    const begin = setTimeout(() => {
      isGuided.current = true;
      showComments(true);
    }, SETTLING_TIME);
    const end = setTimeout(() => {
      isGuided.current = false;
    }, GUIDED_TIME);
    return () => {
      clearTimeout(begin);
      clearTimeout(end);
    };
  }, [toComments]);

  const followMember = () => {
    isGuided.current = false;
    isByMember.current = true;
  };

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const later = (scroll: (view: ListHandle) => void, delay: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => list.current && scroll(list.current), delay);
  };

  return {
    /** Whether it was the member who scrolled last. */
    isByMember: () => isByMember.current,
    /** From here on the list moves only when the member scrolls; rows that come and go do not count as that. */
    stop() {
      isGuided.current = false;
      isByMember.current = false;
    },
    measureHeader({ nativeEvent }: LayoutChangeEvent) {
      headerHeight.current = nativeEvent.layout.height;
      keepPlace();
    },
    setTranslationTop(offset: number) {
      if (!toTranslation || offset < 0) return;
      later((view) => view.scrollToOffset({ offset, animated: true }), TRANSLATION_DELAY);
    },
    /** The member's own comment stands last. */
    showLastComment: () => later((view) => view.scrollToEnd({ animated: true }), ROW_DELAY),
    listProps: {
      getInstance: list,
      onContentSizeChange: keepPlace,
      onTouchStart: followMember,
      onWheel: followMember,
    },
  };
}
