import { ChoiceRow } from '../../components/Control/ChoiceRow';
import { Picture } from '../../components/Picture/Picture';
import { choiceText } from '../../components/Profile/choiceText';
import { useLanguage } from '../../context/useLanguage';
import type { Choice } from '../../state/lookups/sceneParams';
import { Pictures } from '../../theme/morePictures';
import { SubPageSelectItem, type SubPageSelectItemProps } from './SubPageSelectItem';

interface Props<Record, Selected> extends SubPageSelectItemProps<Record, Selected> {
  /** The row leads on to a second page, and shows an arrow in place of the mark. */
  hasSubMenu?: boolean;
}

/** A record that can be chosen, or that leads on to those below it. */
export function PageSelectItem<Record extends Partial<Choice>, Selected = Record>({
  hasSubMenu,
  ...props
}: Props<Record, Selected>) {
  const language = useLanguage();
  if (!hasSubMenu) return <SubPageSelectItem {...props} />;

  const { item, index } = props.item;
  return (
    <ChoiceRow
      testID={props.testID}
      accessibilityRole="button"
      text={choiceText(item, language)}
      numberOfLines={props.numberOfLines}
      onPress={() => props.pressItem({ item, index })}
    >
      <Picture source={Pictures.contentIconRightArrow} style={{ width: 16, height: 16 }} />
    </ChoiceRow>
  );
}
