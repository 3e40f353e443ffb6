import { Pressable, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { getNameFromObj } from '../../services/translations/byLanguage';
import type { FeedComment } from '../../state/feeds/feedComment';
import { CreatorType } from '../../state/feeds/feedEnums';
import { createStyles } from '../../theme/styleSheet';
import { timeAgo } from '../../utils/dates';
import { UserName } from '../Connection/UserName';
import { InstitutionLogo } from '../InstitutionLogo';
import { avatarOf, UserAvatar } from '../UserAvatar';

interface Props {
  data: FeedComment;
  language: Language;
}

/** Who wrote a comment, and when. */
export function CommentUser({ data, language }: Props) {
  useTheme();
  const { CommentorType, Institution, MemberId } = data;
  const isInstitution = CommentorType === CreatorType.Institution;
  const open = useGuardedPress(() => {
    if (!isInstitution) openScene('friendDetail', { id: MemberId });
    else if (Institution?.Id) openScene('groupDetail', { gId: Institution.Id });
  });
  return (
    <Pressable accessibilityRole="button" style={styles.row} onPress={() => open()}>
      {isInstitution ? (
        <InstitutionLogo
          disabled
          id={Institution?.Id}
          logoFilename={Institution?.LogoFilename}
          logoVersion={Institution?.LogoVersion}
          logoStyle={styles.logo}
        />
      ) : (
        <UserAvatar {...avatarOf(data)} avatarStyle={styles.avatar} />
      )}
      <View style={styles.texts}>
        {isInstitution ? (
          <Text numberOfLines={1} style={styles.name}>
            {getNameFromObj(Institution, language)}
          </Text>
        ) : (
          <UserName data={data} language={language} containerStyle={styles.nameLine} nameStyle={styles.name} />
        )}
        <Text style={styles.time}>{timeAgo(data.CreatedDate, language)}</Text>
      </View>
    </Pressable>
  );
}

const styles = createStyles({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  logo: { width: 36, height: 36, borderRadius: 2 },
  texts: { flex: 1, marginLeft: 10 },
  nameLine: { marginBottom: 0 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$fontColor2' },
  time: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
