import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { getSafeAreaInset } from '../../platform/screen';
import { strings } from '../../services/translations';
import { common } from '../../theme/images/frame';
import { icon } from '../../theme/images/icon';
import { ThemeColors } from '../../theme/palette';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

const saveIcon = icon(require('lucide-static/icons/download.svg'), '$themeColor');

interface EventBtnProps {
  onPress: () => void;
  source: PictureSource;
  text: string;
  fontColor: string;
  touchStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const EventBtn = ({ onPress, source, text, fontColor, touchStyle, testID }: EventBtnProps) => (
  <PressableOpacity testID={testID} style={[styles.button, touchStyle]} onPress={onPress}>
    <Picture source={source} style={styles.icon} />
    <Text style={[styles.text, { color: fontColor }]}>{text}</Text>
  </PressableOpacity>
);

/** The bar below a card that is kept or shared as a picture. */
export function EventDetailBottomBtn({ saveLocal, shareImg }: { saveLocal: () => void; shareImg: () => void }) {
  useTheme();
  return (
    <View style={styles.bar}>
      <EventBtn
        testID="event_save"
        source={saveIcon}
        text={strings('common.save')}
        fontColor={styleVariable('$themeColor')}
        touchStyle={styles.outlined}
        onPress={saveLocal}
      />
      <EventBtn
        testID="event_share"
        source={common.event_share}
        text={strings('common.share')}
        fontColor={ThemeColors.white}
        touchStyle={styles.filled}
        onPress={shareImg}
      />
    </View>
  );
}

const bottom = getSafeAreaInset().bottom;

const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    height: 70 + bottom,
    paddingBottom: bottom,
    backgroundColor: '$backgroundThirdColor',
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 162,
    height: 40,
    borderRadius: 20,
  },
  outlined: { borderWidth: 1, borderColor: '$themeColor' },
  filled: { backgroundColor: '$btnTheme' },
  icon: { width: 18, height: 18, marginRight: 8 },
  text: { fontSize: 15 },
});
