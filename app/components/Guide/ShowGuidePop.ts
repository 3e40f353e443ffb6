import { useEffect } from 'react';
import { SelectHotTopics, type SelectHotTopicsProps } from '../Follow/SelectHotTopics';
import { showPopUp } from '../Overlay/showPopUp';
import { GuidePop, type GuidePopProps } from './GuidePop';

type Shown = Omit<GuidePopProps, 'modalVisible'>;

const show = (guide: Shown) => showPopUp(GuidePop, guide);

/** Placed in a screen it shows its pop-up for as long as it stands there; its functions show one from anywhere. */
export function ShowGuidePop(guide: Shown) {
  useEffect(() => {
    const entry = show(guide);
    return () => entry.remove();
    // oxlint-disable-next-line react/exhaustive-deps -- the pop-up is taken as it was when the screen came
  }, []);
  return null;
}

ShowGuidePop.show = show;
ShowGuidePop.showHotTopicPop = (choice: Omit<SelectHotTopicsProps, 'modalVisible'>) =>
  showPopUp(SelectHotTopics, choice);
