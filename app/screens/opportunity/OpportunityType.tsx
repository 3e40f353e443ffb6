/*
 * Shows the name of the chosen kind as the trigger of a menu that lists all kinds. The choice is
 * not kept here: tp comes from the caller, items are marked by comparing their key with it, and a
 * press only calls back. The name shown therefore changes once the caller passes a new tp.
 */
import { Text, View } from 'react-native';
import { TriggerMenu } from '../../components/Overlay/TriggerMenu';
import { Picture } from '../../components/Picture/Picture';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { NamedOption } from '../../state/lookups/actions';
import { FontStyles } from '../../theme/fonts';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  opportunityTypes: readonly NamedOption[];
  language: Language;
  /** The name of the chosen kind; an empty text stands for all. */
  tp: string;
  onSelectAll: () => void;
  onSelectType: (type: NamedOption) => void;
}

/** Says which kind of opportunities is listed, and lets the member choose another. */
export function OpportunityType({ opportunityTypes, language, tp, onSelectAll, onSelectType }: Props) {
  useTheme();
  // Keys are the untranslated names, so a choice outlasts a change of language. With tp
  // 'Conference' the item for all is unmarked, the one of that name is marked, and the trigger
  // reads its label in the current language.
  const items = [
    { key: '', label: strings('feeds.all'), onPress: onSelectAll },
    ...opportunityTypes.map((type) => ({
      key: type.Name,
      label: inEitherLanguage(type.DisplayText, language),
      onPress: () => onSelectType(type),
    })),
  ].map((item) => ({ ...item, isChosen: item.key === tp }));
  // While tp names a kind that is not among the types, as before they have loaded, no item is
  // marked and the trigger shows its arrow without a name.
  return (
    <TriggerMenu testID="opportunity_types" width={275} style={styles.trigger} items={items}>
      <View style={styles.type}>
        <Text numberOfLines={1} style={styles.text}>
          {items.find(({ isChosen }) => isChosen)?.label}
        </Text>
        <Picture source={Pictures.opportunityIconDownArrow} style={styles.arrow} />
      </View>
    </TriggerMenu>
  );
}

/**
 * The font is spread before the size, line height and colour, so these win over anything it sets.
 */
const styles = createStyles({
  trigger: { alignSelf: 'flex-start' },
  type: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 16 },
  text: { maxWidth: 280, ...FontStyles.style.bold, fontSize: 24, lineHeight: 32, color: '$fontColor2' },
  arrow: { width: 20, height: 20, marginLeft: 8 },
});
