import { Text, View } from 'react-native';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { BellAlert } from '../../state/notifications/bellAlert';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  data: BellAlert;
  language: Language;
  title?: string;
  /** No limit when missing. */
  descNumberOfLines?: number;
  showRightMenu: boolean;
  pressRight?: (alert: BellAlert) => void;
}

/** The title and the text of a card, and the button for its menu beside them. */
export const TopContentComponent = ({ data, language, title, descNumberOfLines, showRightMenu, pressRight }: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      {Boolean(title) && (
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
      <Text numberOfLines={descNumberOfLines} style={styles.text}>
        {inEitherLanguage(data.Content, language)}
      </Text>
    </View>
    {showRightMenu && (
      <PressableOpacity
        testID="notification_more"
        accessibilityLabel={strings('common.more')}
        hitSlop={10}
        style={styles.more}
        onPress={() => pressRight?.(data)}
      >
        <Picture source={Images.nav.more} style={styles.moreIcon} />
      </PressableOpacity>
    )}
  </View>
);

const styles = createStyles({
  row: { flexDirection: 'row' },
  texts: { flex: 1 },
  title: { marginBottom: 2, fontSize: 16, lineHeight: 22, ...FontStyles.style.bold, color: '$fontColor' },
  text: { fontSize: 14, lineHeight: 20, color: '$commonDarkFont2' },
  more: { width: 24, height: 24, marginLeft: 12, alignItems: 'center', justifyContent: 'center' },
  moreIcon: { width: 20, height: 20 },
});
