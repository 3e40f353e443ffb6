import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { BUTTON_THEME } from '../../services/constants/controls';
import { strings } from '../../services/translations';
import type { UserProfile } from '../../state/profile/userProfile';
import { createStyles } from '../../theme/styleSheet';
import { showError } from '../../utils/rootToast';
import { FollowBtn } from '../button/FollowBtn';
import { SingleButton } from '../button/SingleButton';
import { type RelationshipButton, relationshipButtons, type ShownRelationship } from './relationshipButtons';
import { useRelationshipActions } from './useRelationshipActions';

interface Props {
  data: Partial<UserProfile> & ShownRelationship;
  /** Receives what a press changes, and is expected to hand it back within `data`. */
  actionHandler?: (changed: ShownRelationship) => void;
}

const texts: Record<RelationshipButton, () => string> = {
  message: () => strings('contact.send_msg'),
  follow: () => strings('contact.follow'),
  unfollow: () => strings('contact.following'),
  add: () => strings('contact.add_friend'),
  accept: () => strings('contact.accept'),
  ignore: () => strings('contact.ignore'),
  unblock: () => strings('contact.unblock'),
  waiting: () => strings('contact.waiting'),
  ignored: () => strings('contact.ignored'),
};

/** What the member can do about another one, on that one's page. */
export function InteractiveBtn({ data, actionHandler }: Props) {
  useTheme();
  const actions: Partial<Record<RelationshipButton, () => void | Promise<void>>> = useRelationshipActions(
    data,
    actionHandler,
  );
  return (
    <View style={styles.row}>
      {relationshipButtons(data).map((name) => {
        const act = actions[name];
        const shared = {
          testID: `relationship_${name}`,
          btnText: texts[name](),
          onPressBtn: () => void Promise.resolve(act?.()).catch(showError),
        };
        if (name === 'follow' || name === 'unfollow') {
          return (
            <FollowBtn
              key={name}
              {...shared}
              follow={name === 'follow'}
              containerStyle={styles.button}
              btnStyle={styles.label}
            />
          );
        }
        const isQuiet = name === 'ignore';
        return (
          <SingleButton
            key={name}
            {...shared}
            disabled={!act}
            buttonTheme={isQuiet ? BUTTON_THEME.disabled : BUTTON_THEME.theme}
            btnContainerStyle={styles.button}
            btnStyle={[styles.label, isQuiet && styles.quiet]}
          />
        );
      })}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  button: { width: 100, height: 34 },
  label: { paddingHorizontal: 4, fontSize: 14 },
  quiet: { color: '$fontColor' },
});
