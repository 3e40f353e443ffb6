/*
 * Draws the card of a shared record inside the usual message frame. `sharedCard` supplies the
 * texts and the picture by the type of the message, while `kind`, a fixed property of the row,
 * decides which page a tap opens. The two choices are made apart from each other, so they have to
 * name the same sort of record. The frame gets all the other props unchanged.
 */
import { Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { withConsumerComponent } from '../../context/ThemeManager';
import { type EntityKind, openEntity } from '../../navigations/openEntity';
import { getGuideLinks } from '../../state/academy/actions';
import { BubblePosition } from '../../state/chat/chatConstants';
import { createStyles } from '../../theme/styleSheet';
import { ThemeColors } from '../../theme/palette';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { BaseMessageAvatar } from './BaseMessageAvatar';
import type { CardProps } from './rowProps';
import { sharedCard } from './sharedCards';

/** Something of the application that was shared into the chat. A tap opens it. */
export const ShareMessage = withConsumerComponent(function ShareMessage({
  kind,
  ...props
}: CardProps & { kind: EntityKind }) {
  const dispatch = useDispatch();
  const { currentMessage: message, language, position, user } = props;
  // Opening needs only this id, not the record that the card is drawn from.
  const { entityId } = message;
  // Undefined when the message came without its record. The reads below allow for that: the frame
  // and an empty card are still drawn, and a tap still opens the page. `groupId` is the reader's
  // institution, the second place where a post's picture is looked for.
  const card = sharedCard({ message, language, groupId: user.CurrentGroupId });
  const open = () => {
    // Without an id there is no page to go to, so the tap does nothing.
    if (!entityId) return;
    openEntity(kind, entityId);
    // A guide takes a second step: after its page was asked to open, its links are requested under
    // the same id.
    if (kind === 'Guide') dispatch(getGuideLinks({ GuideId: entityId, pushData: true }));
  };
  return (
    <BaseMessageAvatar {...props}>
      <PressableOpacity
        testID="shared_card"
        opacity={1}
        style={[styles.card, position === BubblePosition.right ? styles.ownCard : styles.othersCard]}
        onPress={open}
      >
        {Boolean(card?.title) && (
          <Text numberOfLines={card?.titleLines ?? 2} style={styles.title}>
            {card?.title}
          </Text>
        )}
        <View style={styles.bottom}>
          <View style={styles.description}>
            {card?.description.map(
              ({ text, lines, isPale }, index) =>
                Boolean(text) && (
                  <Text key={index} numberOfLines={lines} style={[styles.text, isPale && styles.pale]}>
                    {text}
                  </Text>
                ),
            )}
          </View>
          {card?.picture}
        </View>
      </PressableOpacity>
    </BaseMessageAvatar>
  );
});

// The card is light in both modes.
const styles = createStyles({
  card: { width: 224, minHeight: 20, padding: 12, borderRadius: 10, backgroundColor: ThemeColors.whiteF6 },
  ownCard: { borderTopRightRadius: 0 },
  othersCard: { borderTopLeftRadius: 0 },
  title: { marginBottom: 10, fontSize: 14, lineHeight: 18, color: ThemeColors.common },
  bottom: { flexDirection: 'row', alignItems: 'flex-end', gap: 10 },
  description: { flex: 1, alignSelf: 'flex-start' },
  text: { fontSize: 11, lineHeight: 14, color: ThemeColors.common },
  pale: { color: ThemeColors.gray },
});
