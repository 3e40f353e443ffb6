import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { UserType } from '../../state/connection/connectionEnums';
import type { FoundMember } from '../../state/connection/memberSummary';
import { SHOW_ITEM_COUNT } from '../../state/group/groupConstants';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { isKolUser } from '../../utils/members';
import { getAddress } from '../Address';
import { KolLogo } from '../Connection/KolLogo';
import { GetInstitution, positionLine } from '../Connection/memberTexts';
import type { Marking } from '../FeedCard/cardProps';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { avatarOf, UserAvatar } from '../UserAvatar';
import { SearchedText } from './SearchedText';

interface Props extends Marking {
  item: FoundMember;
  language: 'en' | 'zh';
  /** The row's place in `data`: the last one has no line below it. */
  index?: number;
  data?: readonly unknown[];
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** "Hangzhou Zhejiang China | Three Bridges Hospital", or the one of the two that is known. */
const descriptionLine = (member: FoundMember, language: 'en' | 'zh') =>
  `${getAddress({ data: member, language })} | ${GetInstitution(member, language)}`.replace(/^[ |]+|[ |]+$/g, '');

/** A person whom a search found. */
export const UserListItem = memo(function UserListItem({
  item,
  language,
  index,
  data,
  containerStyle,
  contentStyle,
  ...marking
}: Props) {
  useTheme();
  const { Id, Type } = item;
  const name = inEitherLanguage(item.DisplayName, language);
  const { isKOL, IconFileName } = isKolUser(item.Identities);
  const isLast = index !== undefined && index + 1 === data?.length;
  const open = () => openScene(Type === UserType.Staged ? 'stagedUserDetail' : 'friendDetail', { id: Id });
  return (
    <TouchableHighlightEx accessibilityLabel={name} onPress={open}>
      <View style={[styles.row, containerStyle]}>
        <UserAvatar {...avatarOf(item)} avatar={item.AvatarId || item.UserId} avatarStyle={styles.avatar} />
        <View style={[styles.content, isLast && styles.last, contentStyle]}>
          <View style={styles.nameRow}>
            <SearchedText {...marking} numberOfLines={1} style={styles.name} text={name} />
            {isKOL && <KolLogo IconfileName={IconFileName || undefined} />}
          </View>
          <SearchedText {...marking} numberOfLines={1} style={styles.line} text={positionLine(item, language)} />
          <SearchedText {...marking} numberOfLines={1} style={styles.line} text={descriptionLine(item, language)} />
        </View>
      </View>
    </TouchableHighlightEx>
  );
});

interface WrapperProps extends Marking {
  data: readonly FoundMember[];
  language: 'en' | 'zh';
}

/** The first people of a search result. */
export function UserListItemWrapper({ data, ...props }: WrapperProps) {
  const shown = data.slice(0, SHOW_ITEM_COUNT);
  return shown.map((item, index) => <UserListItem key={item.Id} item={item} index={index} data={shown} {...props} />);
}

const styles = createStyles({
  row: { flexDirection: 'row', paddingLeft: 16, paddingTop: 12 },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  content: {
    flex: 1,
    marginLeft: 12,
    paddingRight: 16,
    paddingBottom: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  last: { paddingBottom: 0, borderBottomWidth: 0 },
  nameRow: { flexDirection: 'row', alignItems: 'center' },
  name: { ...FontStyles.style.bold, flexShrink: 1, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  line: { minHeight: 18, marginTop: 2, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
