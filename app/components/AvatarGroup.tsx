import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../context/ThemeManager';
import { openScene } from '../navigations/navigation';
import type { Language } from '../services/constants/locale';
import { inEitherLanguage } from '../services/translations/byLanguage';
import { adaptStyles } from '../theme/adaptStyles';
import { createStyles } from '../theme/styleSheet';
import { Picture, type PictureProps, type PictureSource } from './Picture/Picture';
import { PressableOpacity } from './Pressable/PressableOpacity';
import { UserAvatar } from './UserAvatar';

interface GroupMember {
  UserId: string;
  MemberId?: string;
  UserStatus?: string;
  AvatarVersion?: string | number;
  displayName?: unknown;
}

/** A member's avatar over the name. A tap opens the member's page. */
export function UserAvatarWithName({ item, language }: { item: GroupMember; language: Language }) {
  useTheme();
  const name = inEitherLanguage(item.displayName, language);
  return (
    <PressableOpacity
      accessibilityLabel={name}
      style={styles.named}
      onPress={() => item.MemberId && openScene('friendDetail', { id: item.MemberId })}
    >
      <UserAvatar
        avatar={item.UserId}
        avatarVersion={item.AvatarVersion}
        userStatus={item.UserStatus}
        avatarStyle={styles.namedAvatar}
      />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </PressableOpacity>
  );
}

interface Props {
  data?: readonly GroupMember[];
  /** When set, each member is shown with the name. */
  language?: Language;
  /** How many members are left out; the number itself is not shown. */
  moreNumber?: number;
  /** The picture that stands for the members left out, in place of dots. */
  moreSource?: PictureSource;
  customerStyles?: {
    groupContainer?: StyleProp<ViewStyle>;
    avatarStyle?: StyleProp<ViewStyle>;
    showMoreContainer?: StyleProp<ViewStyle>;
    moreIcon?: PictureProps['style'];
    moreNumber?: StyleProp<TextStyle>;
  };
}

/** A few members side by side, and a mark when there are more. */
export function AvatarGroup({ data, language, moreNumber = 0, moreSource, customerStyles }: Props) {
  useTheme();
  return (
    <View style={[styles.group, customerStyles?.groupContainer]}>
      {data?.map((member) =>
        language ? (
          <UserAvatarWithName key={member.UserId} item={member} language={language} />
        ) : (
          <UserAvatar
            key={member.UserId}
            avatar={member.UserId}
            avatarVersion={member.AvatarVersion}
            userStatus={member.UserStatus}
            avatarStyle={[styles.small, customerStyles?.avatarStyle]}
          />
        ),
      )}
      {moreNumber > 0 && (
        <View style={[styles.more, customerStyles?.showMoreContainer]}>
          {moreSource ? (
            <Picture source={moreSource} style={[styles.moreIcon, customerStyles?.moreIcon]} />
          ) : (
            <Text style={[styles.dots, customerStyles?.moreNumber]}>···</Text>
          )}
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  group: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingRight: 25,
    paddingBottom: 15,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor',
  },
  small: { width: 20, height: 20, marginRight: 4, borderRadius: adaptStyles.adaptAvatarGroup },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '$lightBlue',
  },
  moreIcon: { width: 36, height: 36 },
  dots: { fontWeight: 'bold', lineHeight: 20, textAlign: 'center', color: '$themeDarkFont' },
  named: { width: 72, alignItems: 'center', marginTop: 15, marginLeft: 3 },
  namedAvatar: { width: 45, height: 45, borderRadius: 22 },
  name: { fontSize: 12, textAlign: 'center', color: '$fontColor2' },
});
