import { Pressable, type StyleProp, Text, type TextStyle, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { Lang } from '../../state/feeds/feedEnums';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { Translate } from '../Translate/Translate';
import { type ContentTextProps, FeedContentText } from './FeedContentText';

/** The translation of a repost's note, in the detail. */
export interface NoteTranslation {
  isShareTranslated?: boolean;
  translateAction?: (id: string, language: string) => void;
  NoteTranslate?: Record<string, string>;
}

interface Props extends ContentTextProps, NoteTranslation {
  ContentSummary?: string;
  ContentLang?: string;
  language: Language;
  index?: number;
  /** Without it the text takes no taps of its own. */
  pressCard?: () => void;
  onPressTranslate?: () => void;
  translatedStyle?: StyleProp<TextStyle>;
  translateTextStyle?: StyleProp<TextStyle>;
  /** The id that the translation is asked for. */
  feedItemId?: string;
}

/** The text of an item with the way to its translation, which the detail shows. */
export function ContentSummaryCard({
  ContentSummary,
  ContentLang,
  language,
  index,
  pressCard,
  onPressTranslate,
  isShareTranslated,
  translateAction,
  NoteTranslate,
  translatedStyle,
  translateTextStyle,
  feedItemId = '',
  ...text
}: Props) {
  useTheme();
  const press = useGuardedPress(pressCard);
  if (!ContentSummary) return null;
  const isForeign = Boolean(ContentLang) && ContentLang !== language && ContentLang !== Lang.und;
  const Block = pressCard ? Pressable : View;
  return (
    <Block {...(pressCard && { onPress: () => press() })}>
      <FeedContentText {...text} content={ContentSummary} testID="content_summary" />
      {isForeign && !isShareTranslated && (
        <PressableOpacity
          testID={`translate_btn_${index}`}
          hitSlop={8}
          style={styles.translate}
          onPress={onPressTranslate}
        >
          <Text style={styles.translateText}>{strings('common.translate')}</Text>
        </PressableOpacity>
      )}
      {isForeign && isShareTranslated && (
        <Translate
          isShareTranslated
          feedItemId={feedItemId}
          contentSummary={ContentSummary}
          contentLang={ContentLang}
          language={language}
          translateAction={translateAction}
          shareTranslated={NoteTranslate}
          translatedStyle={translatedStyle}
          translateTextStyle={translateTextStyle}
        />
      )}
    </Block>
  );
}

const styles = createStyles({
  translate: { alignSelf: 'flex-start', marginTop: 8 },
  translateText: { fontSize: 12, lineHeight: 16, color: '$themeDarkFont2' },
});
