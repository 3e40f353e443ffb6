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

/** Scrolls to a part of the page, and follows it while the content above is still growing. */
export function useGuidedScroll({ toComments, toTranslation }: Targets) {
  const list = useRef<ListHandle>(null);
  const headerHeight = useRef(0);
  const isByMember = useRef(false);
  const guide = useRef<((animated: boolean) => void) | undefined>(undefined);
  const keepPlace = () => guide.current?.(false);

  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  const stopGuiding = () => {
    timers.current.forEach(clearTimeout);
    guide.current = undefined;
  };
  useEffect(() => stopGuiding, []);
  const guideTo = (show: (animated: boolean) => void, delay: number) => {
    stopGuiding();
    const begin = () => {
      guide.current = show;
      show(true);
    };
    timers.current = [setTimeout(begin, delay), setTimeout(stopGuiding, GUIDED_TIME)];
  };

  useEffect(() => {
    if (!toComments) return;
    guideTo((animated) => list.current?.scrollToOffset({ offset: headerHeight.current, animated }), SETTLING_TIME);
  }, [toComments]);

  const followMember = () => {
    stopGuiding();
    isByMember.current = true;
  };

  return {
    /** Whether it was the member who scrolled last. */
    isByMember: () => isByMember.current,
    /** From here on the list moves only when the member scrolls; rows that come and go do not count as that. */
    stop() {
      stopGuiding();
      isByMember.current = false;
    },
    measureHeader({ nativeEvent }: LayoutChangeEvent) {
      headerHeight.current = nativeEvent.layout.height;
      keepPlace();
    },
    setTranslationTop(offset: number) {
      if (!toTranslation || offset < 0) return;
      guideTo((animated) => list.current?.scrollToOffset({ offset, animated }), TRANSLATION_DELAY);
    },
    /** The member's own comment stands last. */
    showLastComment: () => guideTo((animated) => list.current?.scrollToEnd({ animated }), ROW_DELAY),
    listProps: {
      getInstance: list,
      onContentSizeChange: keepPlace,
      onTouchStart: followMember,
      onWheel: followMember,
    },
  };
}
