/*
 * Shows a phone book entry that belongs to no member, with a button that sends an invitation to
 * the number. Whether it has been invited is not held here: the row reports a success through
 * `onInvited` and gets the mark back as `isInvited`. The button then gives way to a text.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'react-redux';
import { CardBtn } from '../../../components/Connection/CardBtn';
import { UserAvatar } from '../../../components/UserAvatar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { getOwnSummary } from '../../../state/accounts/ownSummary';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { useUncoveredSending } from '../../../utils/useSending';
import type { NonMember } from './phoneContacts';

/**
 * `index` is the place in the filtered list and serves only the test id, so the same person can
 * have another one after a search. The phone number is what identifies the entry.
 */
interface Props {
  contact: NonMember;
  index: number;
  isInvited: boolean;
  onInvited: (phoneNumber: string) => void;
}

/**
 * Name and number are each cut to one line, so a long name cannot push the button down.
 */
const PhoneUserDesc = ({ ContactFullName, PhoneNumber }: NonMember) => (
  <View style={styles.texts}>
    <Text numberOfLines={1} style={styles.name}>
      {ContactFullName}
    </Text>
    <Text numberOfLines={1} style={styles.number}>
      {PhoneNumber}
    </Text>
  </View>
);

/** Somebody of the phone book who has not joined yet. */
export const InviteListCard = memo(function InviteListCard({ contact, index, isInvited, onInvited }: Props) {
  useTheme();
  const language = useLanguage();
  // The store is read at the press, so the row does not render again when one's own profile
  // changes.
  const { getState } = useStore<RootState>();
  const { PhoneNumber } = contact;
  const [invite] = useUncoveredSending(async () => {
    // The invitation names the member who sends it.
    const inviter = inEitherLanguage(getOwnSummary(getState()).DisplayName, language);
    // `ContactFullName` carries the inviter's name here, unlike in `contact`, where it is the name
    // from the phone book.
    await api.inviteByPhone({ PhoneNumber, ContactFullName: inviter });
    // Reached only when the request has succeeded; after a failure the button stays and can be
    // pressed again.
    onInvited(PhoneNumber);
  });
  return (
    <View testID={`invite_card_${index}`} style={styles.row}>
      <UserAvatar avatarStyle={styles.avatar} />
      <PhoneUserDesc {...contact} />
      {isInvited ? (
        <Text style={styles.invited}>{strings('contact.invited')}</Text>
      ) : (
        <CardBtn data={contact} btnText={strings('contact.invite_friend')} onPressBtn={() => void invite()} />
      )}
      <View style={styles.line} />
    </View>
  );
});

/**
 * The line starts where the texts do: 20 of row padding, 50 of avatar and 15 of text margin make
 * its `left` of 85. A change to one of these has to be carried over.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 76,
    paddingLeft: 20,
    backgroundColor: '$backgroundThirdColor',
  },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, marginHorizontal: 15 },
  name: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  number: { marginTop: 4, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  invited: { marginRight: 16, fontSize: 13, color: '$grayDarkFont3' },
  line: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 85,
    height: StyleSheet.hairlineWidth,
    backgroundColor: '$borderColor2',
  },
});
