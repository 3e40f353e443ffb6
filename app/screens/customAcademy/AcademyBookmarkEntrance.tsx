/*
 * Draws a bar that leads from an academy to the member's bookmarks there, and draws nothing if the
 * academy has no bookmark record. That record supplies both ends: Title, Description and Image
 * fill the bar, while PageName and PageInfo go along to the scene. A press passes through
 * authDecorator, reports an event and then opens the scene.
 */
import { Text } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { CustomAcademy } from '../../state/customAcademy/academyRecord';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { cardStyles } from './cards/cardProps';

interface Props {
  customAcademyId?: string;
  bookmark?: CustomAcademy['Bookmark'] | null;
  language: Language;
  /**
   * Replaces the default name of the reported event; only null or undefined falls back to it.
   */
  eventId?: string;
}

/** The way to what the member has bookmarked in this academy. */
export function AcademyBookmarkEntrance({ customAcademyId, bookmark, language, eventId }: Props) {
  useTheme();
  // Has to stay below useTheme: React needs the same hooks on every render, also when the bookmark
  // arrives later.
  if (!bookmark) return null;
  const { Title, Description, Image, PageName, PageInfo } = bookmark;
  // The event and the opening are wrapped together, so neither happens without the other. The
  // press handler calls the result without arguments, which keeps the press event out of it.
  const open = authDecorator(() => {
    analytics.onWrapperAttrEvent(eventId ?? 'tap_academy_bookmark_entrance', customAcademyId);
    openScene('bookmark', { customAcademyId, title: PageName, customAcademyBookmarkTips: PageInfo });
  });
  // The description appears only in Chinese, ahead of the title; in other languages the title
  // follows the icon directly.
  return (
    <PressableOpacity testID="academy_bookmarks" style={[cardStyles.card, styles.bar]} onPress={() => open()}>
      <Picture source={`${config.staticAcademyIcon}${Image}`} style={styles.icon} />
      {language === 'zh' && (
        <Text numberOfLines={1} style={styles.description}>
          {Description?.zh}
        </Text>
      )}
      <Text numberOfLines={1} style={styles.title}>
        {inEitherLanguage(Title, language)}
      </Text>
      <Picture source={Images.arrow.next} style={styles.arrow} />
    </PressableOpacity>
  );
}

/**
 * The title takes whatever width is left, which pushes the arrow to the far end with or without a
 * description. The description shrinks when it is too long for the bar.
 */
const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    marginHorizontal: 16,
    marginBottom: 30,
    paddingHorizontal: 12,
  },
  icon: { width: 24, height: 24, borderRadius: 4 },
  description: { flexShrink: 1, marginLeft: 10, fontSize: 14, color: '$grayDarkFont2' },
  title: { flex: 1, marginLeft: 10, fontSize: 15, fontWeight: '500', color: '$fontColor2' },
  arrow: { width: 16, height: 16 },
});
