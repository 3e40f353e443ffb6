import type { ComponentProps } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { Lang } from '../../state/feeds/feedEnums';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { TranslateView } from './TranslateView';
import { useTranslating } from './useTranslating';

type TextByLanguage = Record<string, string | undefined>;

interface Props extends Pick<ComponentProps<typeof TranslateView>, 'customStyles' | 'translateTextStyle'> {
  feedItemId: string;
  /** Asks for the translation, which then arrives in `contentTranslated`. Without it nothing is offered. */
  translateAction?: (feedItemId: string, language: string) => void;
  contentTranslated?: Record<string, { ContentTranslate?: TextByLanguage } | undefined>;
  /** The translation of a repost's note, shown when `isShareTranslated` is set. */
  shareTranslated?: TextByLanguage;
  isShareTranslated?: boolean;
  /** The interface language. */
  language: string;
  contentLang?: string;
  contentSummary?: string;
  translatedStyle?: StyleProp<TextStyle>;
}

/** Under a feed item's text: its translation, or the button that asks for it. */
export function Translate(props: Props) {
  const { feedItemId, translateAction, contentTranslated, shareTranslated, isShareTranslated, language } = props;
  const { contentLang, contentSummary, translatedStyle, translateTextStyle, customStyles } = props;
  useTheme();
  const ofContent = contentTranslated?.[feedItemId]?.ContentTranslate?.[language];
  const translation = isShareTranslated ? shareTranslated?.[language] : ofContent;
  const [translating, setAsked] = useTranslating(feedItemId, Boolean(translation));

  if (translation) {
    return (
      <View style={styles.block}>
        <Text selectable style={[styles.text, translatedStyle]}>
          {translation}
        </Text>
      </View>
    );
  }
  if (!translateAction || !contentSummary || contentLang === language || contentLang === Lang.und) return null;
  return (
    <TranslateView
      translating={translating}
      customStyles={customStyles}
      translateTextStyle={translateTextStyle}
      pressTranslate={() => {
        setAsked();
        translateAction(feedItemId, language);
      }}
    />
  );
}

const styles = createStyles({
  block: { marginTop: 16, borderLeftWidth: 2, borderColor: '$grayDarkFont2' },
  text: { paddingLeft: 11, fontSize: 14, lineHeight: 22, fontFamily: FontStyles.type.base, color: '$fontColor' },
});
