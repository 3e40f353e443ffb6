import { popScene } from '../../navigations/navigation';
import { useScene } from '../../navigations/useScene';

/**
 * Hands a choice to the page that asked for it, and goes back there over as many pages as the choice took. A tap on
 * another row while the pages close no longer counts.
 */
export function useHandOver() {
  const { isShown } = useScene();
  return (handOver: () => void, pages = 1) => {
    if (!isShown()) return;
    handOver();
    popScene(pages);
  };
}
