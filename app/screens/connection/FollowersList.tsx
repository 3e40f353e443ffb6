/*
 * Shows the followers of a member under a title with their number, leaving the fetching and the
 * rows to `FollowsFetch`.
 */
import { View } from 'react-native';
import { FollowsFetch } from '../../components/Connection/FollowsFetch';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { FollowType } from '../../state/connection/connectionEnums';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  mId: string;
  /** How many there are. */
  num: number;
}

/**
 * The title uses the number it was opened with; it does not follow the store, so it stays the same
 * while the list below changes.
 */
export default function FollowersList({ mId, num }: Props) {
  useTheme();
  useLanguage();
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('contact.followers_title', { num })} />
      <FollowsFetch followType={FollowType.GetFollowers} mId={mId} />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
