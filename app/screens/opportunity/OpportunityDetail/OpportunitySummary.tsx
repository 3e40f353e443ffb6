import { useState } from 'react';
import { Text, View } from 'react-native';
import { CustomHyperlink } from '../../../components/Translate/CustomHyperlink';
import { TranslateView } from '../../../components/Translate/TranslateView';
import { useTranslating } from '../../../components/Translate/useTranslating';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { Lang } from '../../../state/feeds/feedEnums';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  title: string;
  text?: string;
  contentLang?: string;
  language: Language;
  /** What is translated, and what asks for it. */
  translateId: string;
  translateAction: () => void;
  /** By language, once it is there. */
  translationObj?: Partial<Record<string, string>>;
}

/** The introduction of an opportunity, as it was written or translated. */
export function OpportunitySummary({ title, text, contentLang, language, translateId, ...props }: Props) {
  useTheme();
  const translation = props.translationObj?.[language];
  const [isWanted, setWanted] = useState(false);
  const [translating, setAsked] = useTranslating(translateId, Boolean(translation));
  const isTranslated = isWanted && Boolean(translation);

  const press = () => {
    setWanted(!isTranslated);
    if (translation) return;
    setAsked();
    props.translateAction();
  };
  const canTranslate = Boolean(text) && contentLang !== language && contentLang !== Lang.und;
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {canTranslate && (
          <TranslateView
            translating={translating}
            viewOriginal={isTranslated}
            translateTextStyle={styles.translate}
            customStyles={{ translateContainer: styles.translateArea }}
            pressTranslate={press}
          />
        )}
      </View>
      <CustomHyperlink>
        <Text selectable style={styles.text}>
          {isTranslated ? translation : text}
        </Text>
      </CustomHyperlink>
    </View>
  );
}

const styles = createStyles({
  section: { gap: 12, marginTop: 24 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, color: '$fontColor2' },
  translateArea: { alignSelf: 'center', paddingTop: 0, paddingRight: 0 },
  translate: { fontSize: 14, lineHeight: 20 },
  text: { fontSize: 14, lineHeight: 22, textAlign: 'justify', color: '$commonDarkFont2' },
});
