import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { Lang } from '../../state/feeds/feedEnums';
import { createStyles } from '../../theme/styleSheet';
import { TranslateView } from '../Translate/TranslateView';
import { useTranslating } from '../Translate/useTranslating';

interface Props {
  /** The language in which the title was written. */
  contentLang?: string;
  language: Language;
  /** Asks for the translation; without it none is offered. */
  translateAction?: (translateId: string, language: Language) => void;
  translateId: string;
  /** The translated title by language. */
  translationObj?: Partial<Record<string, string>>;
  customStyles?: { translationContainer?: StyleProp<ViewStyle>; translateContainer?: StyleProp<ViewStyle> };
}

/** Offers the translation of an opportunity's title below it, and shows it once it is there. */
export function OpportunityTitleTranslate({
  contentLang,
  language,
  translateAction,
  translateId,
  translationObj,
  customStyles,
}: Props) {
  useTheme();
  const translation = translationObj?.[language];
  const [translating, setAsked] = useTranslating(translateId, Boolean(translation));
  if (translation) {
    return (
      <View style={[styles.box, customStyles?.translationContainer]}>
        <Text style={styles.text}>{translation}</Text>
      </View>
    );
  }
  if (!translateAction || contentLang === language || contentLang === Lang.und) return null;
  return (
    <TranslateView
      translating={translating}
      customStyles={customStyles}
      pressTranslate={() => {
        setAsked();
        translateAction(translateId, language);
      }}
    />
  );
}

const styles = createStyles({
  box: { marginTop: 16, paddingLeft: 11, borderLeftWidth: 2, borderLeftColor: '$borderColor2' },
  text: { fontSize: 13, lineHeight: 18, color: '$commonDarkFont3' },
});
