import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { CommonButton } from '../../../components/button/CommonButton';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { ifIphoneX } from '../../../platform/screen';
import { BUTTON_THEME } from '../../../services/constants/controls';
import { strings } from '../../../services/translations';
import type { OpportunityDetail } from '../../../state/opportunity/opportunitySummary';
import { CONFERENCE } from '../../../state/opportunity/opportunityTypes';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

interface ButtonProps {
  data: OpportunityDetail;
  pressApply: () => void;
  pressRecycle: () => void;
  pressMessage: () => void;
}

interface Props extends ButtonProps {
  isBookMarked: boolean;
  onPressBookmark: () => void;
  onPressShare: () => void;
  pressEdit: () => void;
  pressPublish: () => void;
}

/** What the member can do with the opportunity itself, if anything. */
function mainButton({ data, ...press }: ButtonProps): ComponentProps<typeof CommonButton> | undefined {
  const isConference = data.Type?.Name === CONFERENCE;
  if (data.IAmRep) {
    return data.CanRecycle ? { children: strings('control.recycle'), onPress: press.pressRecycle } : undefined;
  }
  if (data.IApplied) {
    return isConference
      ? { children: strings('contact.send_msg'), onPress: press.pressMessage }
      : { children: strings('group.applied'), disabled: true };
  }
  if (!data.ICanApply) return undefined;
  return {
    children: isConference ? strings('control.sign_up') : strings('control.apply'),
    onPress: press.pressApply,
  };
}

export function OpportunityBottom(props: Props) {
  useTheme();
  const { data, isBookMarked, onPressBookmark, onPressShare, pressEdit, pressPublish } = props;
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
  const button = mainButton(props);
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
      {button && (
        <View style={styles.half}>
          <CommonButton
            testID="opportunity_action"
            buttonTheme={BUTTON_THEME.theme}
            containerStyle={styles.button}
            {...button}
          />
        </View>
      )}
    </View>
  );
}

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
  half: { flex: 1, paddingHorizontal: 16, paddingVertical: 12 },
  button: { height: 40 },
});
