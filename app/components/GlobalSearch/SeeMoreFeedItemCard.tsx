import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { CreatorType, FeedEntityType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { SHOW_ITEM_COUNT } from '../../state/group/groupConstants';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { timeAgo } from '../../utils/dates';
import { isKolUser } from '../../utils/members';
import { KolLogo } from '../Connection/KolLogo';
import type { Marking } from '../FeedCard/cardProps';
import { openItem } from '../FeedCard/itemActions';
import { InstitutionLogo } from '../InstitutionLogo';
import { holdsControls } from '../Pressable/holdsControls';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { avatarOf, UserAvatar } from '../UserAvatar';
import { SearchedText } from './SearchedText';
import { resultRowStyles } from './resultRowStyles';

interface RowProps extends Marking {
  item: FeedItem;
  language: 'en' | 'zh';
  isLast: boolean;
}

function Publisher({ item, language, ...marking }: Omit<RowProps, 'isLast'>) {
  useTheme();
  const { CreatorType: kind, Creator, Institution } = item;
  const isInstitution = kind === CreatorType.Institution;
  const { isKOL, IconFileName } = isKolUser(isInstitution ? undefined : Creator?.Identities);
  return (
    <View style={styles.publisher}>
      {isInstitution ? (
        <InstitutionLogo
          id={Institution?.Id}
          logoFilename={Institution?.LogoFilename}
          logoVersion={Institution?.LogoVersion}
          logoStyle={styles.logo}
        />
      ) : (
        <UserAvatar
          {...avatarOf(Creator)}
          avatarStyle={styles.avatar}
          onAvatarPress={() => Creator && openScene('friendDetail', { id: Creator.MemberId })}
        />
      )}
      <View style={styles.publisherTexts}>
        <View style={styles.nameRow}>
          <SearchedText
            {...marking}
            numberOfLines={1}
            style={styles.name}
            text={inEitherLanguage(isInstitution ? Institution?.Name : Creator?.DisplayName, language)}
          />
          {isKOL && <KolLogo IconfileName={IconFileName || undefined} />}
        </View>
        <Text style={styles.time}>{timeAgo(item.PublishTime, language)}</Text>
      </View>
    </View>
  );
}

const NewsRow = memo(function NewsRow({ isLast, ...props }: RowProps) {
  useTheme();
  const { item, searchValue, highlightWords } = props;
  const text = item.EntityType === FeedEntityType.Article ? item.Title : item.ContentSummary;
  return (
    <TouchableHighlightEx {...holdsControls} accessibilityLabel={text} onPress={() => openItem(item)}>
      <View style={[resultRowStyles.row, isLast && resultRowStyles.last]}>
        <Publisher {...props} />
        <SearchedText
          numberOfLines={2}
          style={resultRowStyles.text}
          text={text}
          searchValue={searchValue}
          highlightWords={highlightWords}
        />
      </View>
    </TouchableHighlightEx>
  );
});

interface Props extends Marking {
  data: readonly FeedItem[];
  language: 'en' | 'zh';
}

/** The first posts and articles of a search result. */
export function SeeMoreFeedItemCard({ data, ...props }: Props) {
  const shown = data.slice(0, SHOW_ITEM_COUNT);
  return shown.map((item, index) => (
    <NewsRow key={item.FeedItemId} item={item} isLast={index + 1 === shown.length} {...props} />
  ));
}

const styles = createStyles({
  publisher: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  logo: { width: 36, height: 36 },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  publisherTexts: { flex: 1, marginLeft: 10 },
  nameRow: { flexDirection: 'row', alignItems: 'center' },
  name: { ...FontStyles.style.bold, flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  time: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
