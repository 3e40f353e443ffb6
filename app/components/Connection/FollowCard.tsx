/*
 * Draws a person of a follow list as a pressable row with an optional follow button. The row keeps
 * no state: a press on it or on the button hands the whole member to the caller, and the button
 * changes only when new props arrive.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import type { FollowedMember } from '../../state/connection/serverRequests';
import { createStyles } from '../../theme/styleSheet';
import { FollowBtn } from '../button/FollowBtn';
import { holdsControls } from '../Pressable/holdsControls';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { InfoCard } from './InfoCard';

interface Props {
  data: FollowedMember;
  language: Language;
  btnText?: string;
  /**
   * Passed on to FollowBtn. An element created anew on each render makes memo's shallow comparison
   * fail, so the row is then drawn again each time.
   */
  children?: ReactNode;
  /** The button invites to follow. */
  validForm: boolean;
  /**
   * Receives the member, so a list can give the same function to its rows. Memo can then skip the
   * rows whose data has not changed.
   */
  onCardPress: (member: FollowedMember) => void;
  /** Without it there is no button. */
  onPressBtn?: (member: FollowedMember) => void;
  customStyle?: StyleProp<ViewStyle>;
}

/** A member who follows or is followed. */
export const FollowCard = memo(function FollowCard({
  data,
  language,
  btnText,
  children,
  validForm,
  onPressBtn,
  ...props
}: Props) {
  useTheme();
  // The row is the touchable, so InfoCard is told not to be one and lets the taps through to it.
  return (
    <TouchableHighlightEx {...holdsControls} testID={`follow_card_${data.Id}`} onPress={() => props.onCardPress(data)}>
      <View style={styles.row}>
        <InfoCard
          data={data}
          language={language}
          pressDisabled
          touchContainerStyle={styles.card}
          customerStyle={styles.info}
          descContainerStyle={styles.texts}
        />
        {onPressBtn && (
          <FollowBtn
            follow={validForm}
            btnText={btnText}
            containerStyle={[styles.button, props.customStyle]}
            onPressBtn={() => onPressBtn(data)}
          >
            {children}
          </FollowBtn>
        )}
      </View>
    </TouchableHighlightEx>
  );
});

/**
 * The minimum of 76 leaves 2 to spare around InfoCard's avatar of 50 with 12 of padding above and
 * below. The button has a minimum width, so a short label does not make it narrower than 76.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 76, backgroundColor: '$backgroundThirdColor' },
  card: { flex: 1, backgroundColor: 'transparent' },
  info: { alignItems: 'center', paddingLeft: 16, paddingVertical: 12 },
  texts: { marginTop: 0, marginBottom: 0 },
  button: { minWidth: 76, height: 30, marginRight: 16 },
});
