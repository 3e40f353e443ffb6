import { type ComponentProps, useEffect, useState } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { Lang } from '../../state/feeds/feedEnums';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { TranslateView } from './TranslateView';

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

/** After this time without a translation it can be asked for again. */
const PATIENCE = 30_000;

/** Under a feed item's text: its translation, or the button that asks for it. */
export function Translate(props: Props) {
  const { feedItemId, translateAction, contentTranslated, shareTranslated, isShareTranslated, language } = props;
  const { contentLang, contentSummary, translatedStyle, translateTextStyle, customStyles } = props;
  useTheme();
  const [asked, setAsked] = useState<string>();

  const ofContent = contentTranslated?.[feedItemId]?.ContentTranslate?.[language];
  const translation = isShareTranslated ? shareTranslated?.[language] : ofContent;
  const translating = asked === feedItemId;

  useEffect(() => {
    if (!translating) return;
    const timer = setTimeout(() => setAsked(undefined), PATIENCE);
    return () => clearTimeout(timer);
  }, [translating]);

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
        setAsked(feedItemId);
        translateAction(feedItemId, language);
      }}
    />
  );
}

const styles = createStyles({
  block: { marginTop: 16, borderLeftWidth: 2, borderColor: '$grayDarkFont2' },
  text: { paddingLeft: 11, fontSize: 14, lineHeight: 22, fontFamily: FontStyles.type.base, color: '$fontColor' },
});
