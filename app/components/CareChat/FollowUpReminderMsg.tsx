/*
 * Shows a reminder text in a narrow card with a footer that invites a press. The kind of the
 * message decides where the press leads: to a separate page, or to the same room with other
 * parameters. The footer has no handler of its own; the whole card takes the press.
 */
import { Text, View } from 'react-native';
import { openScene, refreshScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { MessageType } from '../../state/messages/messageTypes';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { timeUUID } from '../../utils/uuid';
import type { CardProps } from '../Chat/rowProps';
import { Picture } from '../Picture/Picture';
import { CareCard } from './CareCard';

/**
 * Reminds the doctor of a consultation. A press shows the consultation's chat in this room; for a phone consultation it
 * opens the page.
 */
export function FollowUpReminderMsg(props: CardProps) {
  // Renamed to `kind` because `MessageType` is also the imported enum that it is compared with
  // below.
  const { entityId, text, MessageType: kind } = props.currentMessage;
  const open = () => {
    // Without an id there is nothing to open, so the press does nothing, though the card looks the
    // same.
    if (!entityId) return;
    // Only the phone reminder leaves the room; every other kind falls to the refresh. A new `key`
    // goes with each refresh, so two presses on the same reminder still send different parameters.
    if (kind === MessageType.PhoneFollowUpReminder) openScene('consultationDetail', { id: entityId });
    else refreshScene({ consultationId: entityId, key: timeUUID() });
  };
  return (
    <CareCard {...props} cardStyle={styles.card} onPress={open}>
      <Text style={styles.text}>{inEitherLanguage(text, props.language)}</Text>
      <View style={styles.footer}>
        <Text style={styles.link}>{strings('patient.view_reminder_details')}</Text>
        <Picture source={Images.arrow.profile_label_right_arrow} style={styles.arrow} />
      </View>
    </CareCard>
  );
}

const styles = createStyles({
  card: { width: 235, backgroundColor: '$bubbleLeftBackground' },
  text: { padding: 12, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 12,
    paddingVertical: 10,
    borderTopWidth: 0.5,
    borderColor: '$d8Andfont6',
  },
  link: { flex: 1, fontSize: 13, lineHeight: 18, color: '$grayDarkFont2' },
  arrow: { width: 16, height: 16 },
});
