/*
 * Makes a MedWordCard pressable and opens the detail scene of its word. The row keeps the id, the
 * index and the navigation options for itself and hands the remaining props to the card, so it can
 * be styled just like one.
 */
import { type ComponentProps, memo } from 'react';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import type { MedWordDetailParams } from '../../state/medicalEnglish/medWord';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { MedWordCard } from './MedWordCard';

interface Props
  extends ComponentProps<typeof MedWordCard>, Pick<MedWordDetailParams, 'hideRightBtn' | 'actionHandler'> {
  /**
   * Required here though the card omits it: the detail scene and the statistics both identify the
   * word by it.
   */
  kqvId: string;
  index?: number;
}

/** The row of a word in every list of words. */
export const MedWordListItem = memo(function MedWordListItem({
  kqvId,
  index,
  hideRightBtn = false,
  actionHandler,
  ...word
}: Props) {
  useTheme();
  const open = () => {
    openScene('medWordDetail', { kqvId, hideRightBtn, actionHandler });
    analytics.onWrapperAttrEvent('page_wordDetail_view', kqvId);
  };
  return (
    <TouchableHighlightEx testID={`meword_list_card_${index}`} accessibilityLabel={word.Word} onPress={open}>
      <MedWordCard {...word} />
    </TouchableHighlightEx>
  );
});
