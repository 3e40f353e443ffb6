import { ChoiceRow } from '../../components/Control/ChoiceRow';
import { Picture } from '../../components/Picture/Picture';
import { choiceText } from '../../components/Profile/choiceText';
import { useLanguage } from '../../context/useLanguage';
import type { Choice } from '../../state/lookups/sceneParams';
import { Images } from '../../theme/images';
import { Pictures } from '../../theme/morePictures';

/** A record with its place in the list. */
export interface RowEntry<Record = Choice> {
  item: Record;
  index: number;
}

interface Props<Record, Selected> {
  item: RowEntry<Record>;
  pressItem: (entry: RowEntry<Record>) => void;
  /** The row leads on, and shows an arrow in place of the mark. */
  hasSubMenu?: boolean;
  selectData?: Selected;
  /** Whether the record is the present choice. */
  selectDataFilter?: (selected: Selected, record: Record) => boolean;
  numberOfLines?: number;
  testID?: string;
}

/** A record of which one is chosen. */
export function PageSelectItem<Record extends Partial<Choice>, Selected = Record>({
  item: { item, index },
  pressItem,
  hasSubMenu,
  selectData = {} as Selected,
  selectDataFilter,
  numberOfLines,
  testID,
}: Props<Record, Selected>) {
  const language = useLanguage();
  const isChosen = !hasSubMenu && Boolean(selectDataFilter?.(selectData, item));
  return (
    <ChoiceRow
      testID={testID}
      accessibilityRole={hasSubMenu ? 'button' : 'radio'}
      aria-checked={hasSubMenu ? undefined : isChosen}
      text={choiceText(item, language)}
      numberOfLines={numberOfLines}
      // Passes only these two fields: a list adds others to an entry.
      onPress={() => pressItem({ item, index })}
    >
      {hasSubMenu && <Picture source={Pictures.contentIconRightArrow} style={{ width: 16, height: 16 }} />}
      {isChosen && <Picture source={Images.survey.icon_survey_select} style={{ width: 20, height: 20 }} />}
    </ChoiceRow>
  );
}
