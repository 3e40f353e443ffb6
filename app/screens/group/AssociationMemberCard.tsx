/*
 * Draws one member of an association as a pressable row: avatar, name with a mark for moderators,
 * and a line of department and institution. The card first asks isDescribed whether there is
 * anything to tell about the member; if not, a thin line takes the row's place. Otherwise describe
 * builds the text, and a press opens the friendDetail scene with the member's id. The card keeps
 * no state of its own.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { GetInstitution } from '../../components/Connection/memberTexts';
import { UserName } from '../../components/Connection/UserName';
import { Picture } from '../../components/Picture/Picture';
import { TouchableHighlightEx } from '../../components/Pressable/TouchableHighlightEx';
import { avatarOf, UserAvatar } from '../../components/UserAvatar';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { getNameFromObj } from '../../services/translations/byLanguage';
import type { GroupMember } from '../../state/group/groupDetail';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  data: GroupMember;
  language: Language;
  numberOfLines?: number;
  pressDisabled?: boolean;
  /** Stands at the right end. */
  children?: ReactNode;
}

/**
 * One filled field of the five is enough; null, undefined and an empty string count as missing.
 */
const isDescribed = ({ Affiliation, Education, Position, SubSpecialties, SubDepartment }: GroupMember) =>
  Boolean(Affiliation || Education || Position || SubSpecialties || SubDepartment);

function describe(member: GroupMember, language: Language) {
  // The subdepartment wins. With || instead of ??, an empty name also falls through to the
  // department.
  const department = getNameFromObj(member.SubDepartment, language) || getNameFromObj(member.Department, language);
  // The bar is put in unconditionally, then trimmed from both ends together with its spaces.
  // 'Cardiology' with an empty institution first gives 'Cardiology | ' and ends as 'Cardiology'. A
  // bar between two names stays.
  return `${department ?? ''} | ${GetInstitution(member, language)}`.replace(/^[ |]+|[ |]+$/g, '');
}

/** A member of an association, by department and institution. */
export function AssociationMemberCard({ data, language, numberOfLines = 1, pressDisabled, children }: Props) {
  useTheme();
  // This return has to stay below the hook, since React needs the same hooks in each render. The
  // children are left out here too.
  if (!isDescribed(data)) return <View style={styles.nobody} />;
  // MemberId steps in where PubMemberId is null or undefined; an empty PubMemberId would be passed
  // on as it is.
  const id = data.PubMemberId ?? data.MemberId;
  return (
    <TouchableHighlightEx
      testID="association_member"
      disabled={pressDisabled}
      style={styles.touch}
      onPress={() => openScene('friendDetail', { id })}
    >
      <View style={styles.row}>
        <UserAvatar {...avatarOf(data)} avatarStyle={styles.avatar} />
        <View style={styles.texts}>
          <View style={styles.nameLine}>
            {data.IsModerator && <Picture source={Images.group.moderator} style={styles.moderator} />}
            <UserName data={data} language={language} containerStyle={styles.name} />
          </View>
          <Text numberOfLines={numberOfLines} style={styles.text}>
            {describe(data, language)}
          </Text>
        </View>
        {children}
      </View>
    </TouchableHighlightEx>
  );
}

const styles = createStyles({
  nobody: { flex: 1, height: 1, backgroundColor: '$borderColor2' },
  touch: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 76,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, marginHorizontal: 12 },
  nameLine: { flexDirection: 'row', alignItems: 'center', marginBottom: 4 },
  moderator: { width: 16, height: 16, marginRight: 4 },
  name: { flexShrink: 1, marginBottom: 0 },
  text: { fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
});
