/*
 * Shows a confirmation dialog with the avatars and the joined names of those who are about to
 * receive something. It keeps no state: `modalVisible` is fixed, so the parent opens the dialog by
 * mounting it and has to unmount it to close it. Both buttons only call back, which leaves the
 * sending to the parent.
 */
import { Text, View } from 'react-native';
import { ConfirmDialog } from '../../components/ConfirmDialog/ConfirmDialog';
import { UserAvatar } from '../../components/UserAvatar';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';

/** Somebody who is about to be sent something. */
export interface Receiver {
  /**
   * Is the React key of the avatar, so it has to be unique among the people.
   */
  id: string;
  name: string;
  avatar?: string;
  avatarVersion?: string;
}

interface Props {
  people: readonly Receiver[];
  onCancel: () => void;
  onSend: () => void;
  /** What stands between the names. */
  separator: string;
}

/** Asks whether something shall be sent to these people. */
export function SendToPeople({ people, separator, onCancel, onSend }: Props) {
  useTheme();
  // One receiver gets a 50 point avatar with the name beside it. Several get 20 point avatars
  // above one line of names.
  const isOne = people.length === 1;
  return (
    <ConfirmDialog
      modalVisible
      title={strings('chat.send_to')}
      buttonRightName={strings('common.send')}
      onLeftPress={onCancel}
      onRightPress={onSend}
      renderContent={() => (
        <View style={[styles.people, isOne && styles.one]}>
          <View style={styles.avatars}>
            {people.map(({ id, avatar, avatarVersion }) => (
              <UserAvatar
                key={id}
                avatar={avatar}
                avatarVersion={avatarVersion}
                showVerifiedIcon={false}
                avatarStyle={isOne ? styles.avatar : styles.small}
              />
            ))}
          </View>
          <Text numberOfLines={1} style={[styles.names, isOne && styles.name]}>
            {people.map(({ name }) => name).join(separator)}
          </Text>
        </View>
      )}
    />
  );
}

/**
 * `one` and `name` come second in the style arrays and override the general styles: the marginTop
 * of 10 becomes 0 for a single receiver.
 */
const styles = createStyles({
  people: { width: '100%', paddingHorizontal: 20, paddingBottom: 20 },
  one: { flexDirection: 'row', alignItems: 'center' },
  avatars: { flexDirection: 'row', gap: 5 },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  small: { width: 20, height: 20, borderRadius: 10 },
  names: { marginTop: 10, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  name: { flex: 1, marginTop: 0, marginLeft: 12, fontSize: 16 },
});
