import { useLanguage } from '../../context/useLanguage';
import type { Choice } from '../../state/lookups/sceneParams';
import { Images } from '../../theme/images';
import { Picture } from '../Picture/Picture';
import { choiceText } from '../Profile/choiceText';
import { ChoiceRow } from './ChoiceRow';

const { check_box_select, check_box_unable, check_box_nor } = Images.profile;

interface Props<Record> {
  item: Record;
  isSelected: boolean;
  /** No more can be ticked. */
  isMaxLength?: boolean;
  pressItem: (record: Record) => void;
  testID?: string;
}

/** A record of which several are chosen. */
export function MultiSelectItem<Record extends Partial<Choice>>({
  item,
  isSelected,
  isMaxLength,
  pressItem,
  testID,
}: Props<Record>) {
  const isPale = !isSelected && isMaxLength;
  const box = isSelected ? check_box_select : isPale ? check_box_unable : check_box_nor;
  return (
    <ChoiceRow
      isToggle
      testID={testID}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      text={choiceText(item, useLanguage())}
      isPale={isPale}
      mark={<Picture source={box} style={{ width: 20, height: 20 }} />}
      onPress={() => pressItem(item)}
    />
  );
}
