import { Pressable, Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { getNameFromObj } from '../../services/translations/byLanguage';
import { CreatorType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';
import { themes } from '../../theme/themes';
import { UserNameWithGroup } from '../Connection/UserNameWithGroup';
import { InstitutionLogo } from '../InstitutionLogo';
import { avatarOf, UserAvatar } from '../UserAvatar';
import { openMember } from './itemActions';

/** Who wrote the item that was passed on. */
export function OriginalFeedUser({ data, language }: { data: FeedItem; language: Language }) {
  const theme = useTheme();
  const { Creator, Institution } = data;
  const isInstitution = data.CreatorType === CreatorType.Institution;
  const open = useGuardedPress(() => {
    if (!isInstitution) openMember(Creator);
    else if (Institution?.Id) openScene('groupDetail', { gId: Institution.Id });
  });
  return (
    <Pressable testID="original_feed_user" accessibilityRole="button" style={styles.row} onPress={() => open()}>
      {isInstitution ? (
        <>
          <InstitutionLogo
            id={Institution?.Id}
            logoFilename={Institution?.LogoFilename}
            logoVersion={Institution?.LogoVersion}
            logoStyle={styles.logo}
            logoContainerStyle={styles.picture}
            disabled
          />
          <Text numberOfLines={1} style={styles.name}>
            {getNameFromObj(Institution, language)}
          </Text>
        </>
      ) : (
        <>
          <UserAvatar {...avatarOf(Creator)} avatarStyle={[styles.avatar, styles.picture]} />
          <UserNameWithGroup data={Creator ?? {}} language={language} theme={themes[theme]} />
        </>
      )}
    </Pressable>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { marginRight: 10 },
  logo: { width: 20, height: 20, borderRadius: 1 },
  avatar: { width: 20, height: 20, borderRadius: 10 },
  name: { flexShrink: 1, fontSize: 13, lineHeight: 18, fontWeight: '500', color: '$fontColor3' },
});
