import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { SHOW_ITEM_COUNT } from '../../state/group/groupConstants';
import type { InstitutionSummary, SuggestedInstitution } from '../../state/group/institution';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { getAddress } from '../Address';
import type { Marking } from '../FeedCard/cardProps';
import { SearchedText } from '../GlobalSearch/SearchedText';
import { InstitutionLogo } from '../InstitutionLogo';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';

interface Props extends Marking {
  item: Partial<InstitutionSummary & SuggestedInstitution>;
  language: Language;
  /** What was searched for is marked in name and address. */
  isHighLighter?: boolean;
  numberOfLines?: number;
  /** The row's place among `data`, or among `len` rows: the last one has no line below it. */
  index?: number;
  data?: readonly unknown[];
  len?: number;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  rightContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** Stands at the right end of the row. */
  children?: ReactNode;
}

/** The row of an institution or association in every list of them. */
const GroupListItem = memo(function GroupListItem({
  item,
  language,
  isHighLighter,
  searchValue,
  highlightWords,
  numberOfLines = 1,
  index,
  data,
  len = data?.length,
  testID = 'home_group_list',
  children,
  ...look
}: Props) {
  useTheme();
  const id = item.Id ?? item.kqvId ?? '';
  const name = inEitherLanguage(item.Name ?? item.GroupName, language);
  const text = { numberOfLines, ...(isHighLighter && { searchValue, highlightWords }) };
  const isLast = index !== undefined && index + 1 === len;
  return (
    <TouchableHighlightEx
      testID={testID}
      accessibilityLabel={name}
      onPress={() => openScene('groupDetail', { gId: id })}
    >
      <View style={[styles.row, look.containerStyle]}>
        <InstitutionLogo
          id={id}
          logoFilename={item.LogoFilename}
          logoVersion={item.LogoVersion}
          disabled
          logoStyle={styles.logo}
        />
        <View style={[styles.content, isLast && styles.last, look.contentStyle]}>
          <View style={styles.texts}>
            <SearchedText {...text} style={styles.name} text={name} />
            <SearchedText {...text} style={styles.address} text={getAddress({ data: item, language })} />
          </View>
          {children && <View style={look.rightContainerStyle}>{children}</View>}
        </View>
      </View>
    </TouchableHighlightEx>
  );
});

export default GroupListItem;

interface WrapperProps extends Marking {
  data?: readonly InstitutionSummary[] | null;
  language: Language;
}

/** The first institutions of a search result. */
export const GroupListItemWrapper = ({ data, ...props }: WrapperProps) =>
  data
    ?.slice(0, SHOW_ITEM_COUNT)
    .map((institution, index) => (
      <GroupListItem
        key={institution.Id}
        item={institution}
        index={index}
        data={data}
        isHighLighter
        containerStyle={styles.inBlock}
        contentStyle={styles.contentInBlock}
        {...props}
      />
    ));

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  logo: { width: 50, height: 50 },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 12,
    paddingVertical: 16,
    paddingRight: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  last: { borderBottomWidth: 0 },
  inBlock: { paddingTop: 12 },
  contentInBlock: { paddingVertical: 0, borderBottomWidth: 0 },
  texts: { flex: 1 },
  name: { ...FontStyles.style.bold, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  address: { minHeight: 18, marginTop: 4, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
