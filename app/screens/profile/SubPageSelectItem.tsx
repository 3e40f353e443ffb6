import { ChoiceRow } from '../../components/Control/ChoiceRow';
import { Picture } from '../../components/Picture/Picture';
import { choiceText } from '../../components/Profile/choiceText';
import { useLanguage } from '../../context/useLanguage';
import type { Choice } from '../../state/lookups/sceneParams';
import { Images } from '../../theme/images';

/** A record with its place in the list. */
export interface RowEntry<Record = Choice> {
  item: Record;
  index: number;
}

export interface SubPageSelectItemProps<Record, Selected> {
  item: RowEntry<Record>;
  pressItem: (entry: RowEntry<Record>) => void;
  selectData?: Selected;
  /** Whether the record is the present choice. */
  selectDataFilter?: (selected: Selected, record: Record) => boolean;
  numberOfLines?: number;
  testID?: string;
}

/** A record of which one is chosen. The present choice has a mark. */
export function SubPageSelectItem<Record extends Partial<Choice>, Selected = Record>({
  item: { item, index },
  pressItem,
  selectData = {} as Selected,
  selectDataFilter,
  ...row
}: SubPageSelectItemProps<Record, Selected>) {
  const isChosen = Boolean(selectDataFilter?.(selectData, item));
  return (
    <ChoiceRow
      {...row}
      accessibilityRole="radio"
      aria-checked={isChosen}
      text={choiceText(item, useLanguage())}
      // Passes only these two fields: a list adds others to an entry.
      onPress={() => pressItem({ item, index })}
    >
      {isChosen && <Picture source={Images.survey.icon_survey_select} style={{ width: 20, height: 20 }} />}
    </ChoiceRow>
  );
}
