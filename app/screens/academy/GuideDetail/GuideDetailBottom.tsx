/*
 * Draws the bar under a guideline, with a bookmark button and, if there is an attachment, a second
 * button for it. The bar decides nothing about payment: needRedeem changes the label and colours,
 * while a press calls the same previewPdf either way. With a size of 5 MB the label is the
 * see_attachment text followed by (5 MB); with needRedeem it names the price instead. The language
 * affects the layout, as the English button is wider.
 */
import { Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { MustFit } from '../../../platform/mustFit';
import { getSafeAreaInset } from '../../../platform/screen';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { getBookmarkProps } from '../../../utils/bookmarkButtons';

interface Props {
  /**
   * Chooses icon and text of the button and is also announced as its selected state; the caller
   * owns the value.
   */
  isBookmarked: boolean;
  pressCollectBtn: () => void;
  /** The size of the attachment as text; without one there is no attachment. */
  size: string;
  /** The attachment costs points. */
  needRedeem?: boolean;
  /**
   * Matters only together with needRedeem; when it is absent the label counts it as 0.
   */
  pointCost?: number;
  /**
   * Called without arguments, so the caller has to bind the guideline that it shows.
   */
  previewPdf: () => void;
  language: Language;
}

/** Keeps a guideline among the bookmarks, and opens its attachment. */
export function GuideDetailBottom({ isBookmarked, size, needRedeem, pointCost = 0, language, ...presses }: Props) {
  // The two callbacks stay together in presses, the rest of the props, and are reached through it
  // below.
  useTheme();
  const { leftIcon, leftText } = getBookmarkProps(isBookmarked);
  return (
    <MustFit value>
      <View style={styles.bar}>
        <PressableOpacity
          testID="guide_bookmark"
          aria-selected={isBookmarked}
          style={[styles.bookmark, size !== '' && language === 'en' && styles.atLeft]}
          onPress={presses.pressCollectBtn}
        >
          <Picture source={leftIcon} style={styles.icon} />
          <Text style={styles.text}>{leftText}</Text>
        </PressableOpacity>
        {size !== '' && (
          <PressableOpacity
            testID="guide_attachment"
            style={[styles.attachment, language === 'en' && styles.wide, needRedeem && styles.forPoints]}
            onPress={presses.previewPdf}
          >
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.attachmentText, needRedeem && styles.pointsText]}
            >
              {needRedeem
                ? strings('point.pointRedeem', { point: pointCost })
                : `${strings('academy.see_attachment')}(${size})`}
            </Text>
          </PressableOpacity>
        )}
      </View>
    </MustFit>
  );
}

/**
 * Read once, when the module is loaded, so the styles below can use it as a plain number.
 */
const bottom = getSafeAreaInset().bottom;

/**
 * The inset is added to the height and taken off again as padding, which leaves 64 for the
 * buttons. With an inset of 34 the bar is 98 high. In the style arrays later entries win: wide
 * replaces the width of 156 by 205, and forPoints and pointsText replace the colours of the
 * attachment button. The bookmark grows into whatever room is left.
 */
const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 64 + bottom,
    paddingBottom: bottom,
    paddingHorizontal: 16,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  bookmark: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 44 },
  atLeft: { justifyContent: 'flex-start' },
  icon: { width: 22, height: 22, marginRight: 8 },
  text: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  attachment: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 156,
    height: 44,
    marginLeft: 12,
    paddingHorizontal: 8,
    borderRadius: 22,
    backgroundColor: '$btnTheme',
  },
  wide: { width: 205 },
  forPoints: { backgroundColor: '#FFBA15' },
  attachmentText: { fontSize: 15, fontWeight: '500', color: ThemeColors.white },
  pointsText: { color: ThemeColors.common },
});
