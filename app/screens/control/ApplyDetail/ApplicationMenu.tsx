/*
 * Chooses the button at the right of the title bar from the status of the application and the side
 * that looks at it. While the application is open, a rep gets a menu with offer and decline, and
 * the applicant gets nothing. After that both sides get a button that brings up the status card,
 * provided that the status has one. The component decides nothing itself: it passes each press to
 * the answers or callbacks that it was given.
 */
import { StyleSheet, View } from 'react-native';
import { TriggerMenu } from '../../../components/Overlay/TriggerMenu';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { strings } from '../../../services/translations';
import type { ApplicationDetail } from '../../../state/opportunity/application';
import { ApplyStatus } from '../../../state/opportunity/opportunityTypes';
import { OpportunityPictures } from '../../../theme/opportunityPictures';
import { ThemeColors } from '../../../theme/palette';
import { cardOf } from './statusCards';
import type { useAnswers } from './useAnswers';

interface Props {
  detail: ApplicationDetail;
  /**
   * Typed by what the hook returns, so a change to the hook's answers shows up here when types are
   * checked.
   */
  answers: ReturnType<typeof useAnswers>;
  /** Called when the menu opens: somebody else may have decided meanwhile. */
  onOpen: () => void;
  onPressStatus: () => void;
}

/**
 * The type admits undefined so that a missing status can be looked up without a check. It is not
 * in the list, so such an application counts as not open.
 */
const OPEN: (string | undefined)[] = [ApplyStatus.New, ApplyStatus.InProgress];

/**
 * The dot is laid over the corner of the icon and does not change its size.
 */
const InvitationButton = ({ hasDot }: { hasDot: boolean }) => (
  <View>
    <Picture source={OpportunityPictures.nav_invitation} style={styles.icon} />
    {hasDot && <View style={styles.dot} />}
  </View>
);

/** What can be done to an open application, or how it was decided. */
export function ApplicationMenu({ detail: { IAmRep, Status }, answers, onOpen, onPressStatus }: Props) {
  if (OPEN.includes(Status?.Name)) {
    // Only a rep can decide an open application; the applicant can only wait.
    if (!IAmRep) return null;
    return (
      <TriggerMenu
        testID="application_menu"
        label={strings('common.more')}
        width={160}
        itemHeight={60}
        onOpen={onOpen}
        items={[
          {
            key: 'offer',
            label: strings('control.offer'),
            icon: OpportunityPictures.dropdown_icon_offer,
            onPress: answers.makeOffer,
          },
          {
            key: 'decline',
            label: strings('control.decline'),
            icon: OpportunityPictures.dropdown_icon_decline,
            onPress: answers.repDecline,
          },
        ]}
      >
        <Picture source={OpportunityPictures.nav_more} style={styles.icon} />
      </TriggerMenu>
    );
  }
  // A status without a card would give a button that opens nothing, so no button is drawn. The dot
  // below appears only for an applicant whose offer still waits for an answer.
  if (!cardOf(Status?.Name)) return null;
  return (
    <PressableOpacity
      testID="application_status"
      accessibilityLabel={strings('control.offer')}
      hitSlop={10}
      onPress={onPressStatus}
    >
      <InvitationButton hasDot={!IAmRep && Status?.Name === ApplyStatus.OfferMade} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24 },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: ThemeColors.danger,
  },
});
