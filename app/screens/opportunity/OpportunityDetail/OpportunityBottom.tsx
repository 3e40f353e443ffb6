/*
 * Draws the bar at the foot of an opportunity's page in one of two forms. A representative who may
 * edit but not recycle gets Edit and Publish; everyone else gets the bookmark and share signs
 * beside the button that OpportunityDetailBtn picks. The bar holds no state: the flags come in
 * `data` and each press goes to a callback from the props.
 */
import { View } from 'react-native';
import { CommonButton } from '../../../components/button/CommonButton';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { ifIphoneX } from '../../../platform/screen';
import { strings } from '../../../services/translations';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { type DetailBtnProps, OpportunityDetailBtn } from './OpportunityDetailBtn';

/**
 * Includes the props of OpportunityDetailBtn because the whole object is spread into it below.
 */
interface Props extends DetailBtnProps {
  isBookMarked: boolean;
  onPressBookmark: () => void;
  onPressShare: () => void;
  pressEdit: () => void;
  pressPublish: () => void;
}

export function OpportunityBottom(props: Props) {
  useTheme();
  const { data, isBookMarked, onPressBookmark, onPressShare, pressEdit, pressPublish } = props;
  // CanRecycle decides between the two forms for a representative. While it is true the ordinary
  // bar stays, and OpportunityDetailBtn offers the recycling there.
  if (data.IAmRep && !data.CanRecycle && data.CanEdit) {
    return (
      <View style={[styles.bar, styles.editBar]}>
        <CommonButton containerStyle={styles.editButton} onPress={pressEdit}>
          {strings('common.edit')}
        </CommonButton>
        <CommonButton containerStyle={styles.editButton} onPress={pressPublish}>
          {strings('control.publish')}
        </CommonButton>
      </View>
    );
  }
  const sign = (testID: string, label: string, source: PictureSource, onPress: () => void) => (
    <PressableOpacity testID={testID} accessibilityLabel={label} style={styles.sign} onPress={onPress}>
      <Picture source={source} style={styles.icon} />
    </PressableOpacity>
  );
  const { bookmark, bookmarked } = Images.common;
  return (
    <View style={styles.bar}>
      <View style={styles.signs}>
        {sign(
          'opportunity_bookmark',
          isBookMarked ? strings('common.bookmarked') : strings('common.bookmark'),
          isBookMarked ? bookmarked : bookmark,
          onPressBookmark,
        )}
        {sign('opportunity_share', strings('common.share'), Images.nav.share, onPressShare)}
      </View>
      <OpportunityDetailBtn {...props} />
    </View>
  );
}

/**
 * Added to both the height and the bottom padding, so the room for the buttons stays the same.
 * With 34 the bar is 98 high and 34 of that is padding, which leaves 64; with 0 it is simply 64
 * high.
 */
const bottomInset = ifIphoneX(34, 0);

const styles = createStyles({
  bar: {
    flexDirection: 'row',
    height: 64 + bottomInset,
    paddingBottom: bottomInset,
    backgroundColor: '$backgroundThirdColor',
    borderTopWidth: '$androidCardBorder',
    borderTopColor: '$borderColor',
    shadowColor: '$shadowColorD8E',
    shadowOffset: { width: 0, height: -4 },
    shadowOpacity: 0.4,
    shadowRadius: 4,
  },
  editBar: { alignItems: 'center', gap: 16, height: 60 + bottomInset, paddingHorizontal: 16 },
  editButton: { height: 36 },
  signs: { flex: 1, flexDirection: 'row' },
  sign: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 28, height: 28 },
});
