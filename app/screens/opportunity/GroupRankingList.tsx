/*
 * Shows a paged list of ranked institutions for one `rankingType`. The screen owns the paging
 * state from `usePages`: `load` starts from the beginning, both at first and on a pull to refresh,
 * and `pages.more` goes on when the end of the list comes near. The rows that result are handed to
 * memoised row components, which open the group's detail scene when pressed. The button at the
 * right of the bar leads to the page about the data source.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { getAddress } from '../../components/Address';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { InstitutionLogo } from '../../components/InstitutionLogo';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { usePages } from '../../components/List/usePages';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { TouchableHighlightEx } from '../../components/Pressable/TouchableHighlightEx';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { RankedInstitution } from '../../state/group/groupDetail';
import { DefaultTake20 } from '../../state/opportunity/opportunityTypes';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { OpportunityPictures } from '../../theme/opportunityPictures';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';

/**
 * The last rank drawn in the highlight colour: 1, 2 and 3 take `styles.best` on top of
 * `styles.rank`, while 4 keeps the grey. Rank 1 gets the winner picture as well.
 */
const BEST = 3;

/**
 * `memo` skips a row whose `item` and `language` are unchanged, so adding a page need not draw the
 * earlier rows again as long as their objects stay the same. A render of the list alone therefore
 * doesn't reach such a row, which is why it calls `useTheme` itself and gets the language as a
 * prop.
 */
const RankingRow = memo(function RankingRow({ item, language }: { item: RankedInstitution; language: Language }) {
  useTheme();
  // The default gives the comparisons and the label a number when `Ranking` is undefined; it does
  // not apply to null.
  const { GroupId, GroupName, LogoFilename, LogoVersion, Ranking = 0 } = item;
  return (
    <TouchableHighlightEx
      testID="ranked_group"
      accessibilityLabel={`${Ranking} ${inEitherLanguage(GroupName, language)}`}
      onPress={() => openScene('groupDetail', { gId: GroupId })}
    >
      <View style={styles.row}>
        <View style={styles.place}>
          <Text style={[styles.rank, Ranking <= BEST && styles.best]}>{Ranking}</Text>
          {Ranking === 1 && <Picture source={OpportunityPictures.winner} style={styles.winner} />}
        </View>
        <InstitutionLogo
          disabled
          id={GroupId}
          logoFilename={LogoFilename}
          logoVersion={LogoVersion}
          logoStyle={styles.logo}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {inEitherLanguage(GroupName, language)}
          </Text>
          <View style={styles.address}>
            <Picture source={Images.opportunity.location} style={styles.addressIcon} />
            <Text numberOfLines={1} style={styles.addressText}>
              {getAddress({ data: item, language })}
            </Text>
          </View>
        </View>
      </View>
    </TouchableHighlightEx>
  );
});

/** The ranked institutions of one kind. */
export default function GroupRankingList({ rankingType }: { rankingType: string }) {
  useTheme();
  const language = useLanguage();
  // `DefaultTake20` is given here and again as `take` in the request. Change both together, or the
  // page size the paging works with no longer agrees with the one asked of the server.
  const { rows, status, pages } = usePages<RankedInstitution>({ pageSize: DefaultTake20, keepsRows: true });
  // The paging supplies `skip`, and the first argument is not needed. `rankingType` is read from
  // the current render, so a `load` made after the prop changes asks for the new kind.
  const load = () => pages.start((_, skip) => api.getGroupRankings({ rankingType, skip, take: DefaultTake20 }));
  // `rankingType` is handed over beside `load` because it is the one prop the request depends on.
  useBeforePaint(load, rankingType);
  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('opportunity.institution_rank')}
        imageSourceRight={Images.uptodate.opportunity_Source}
        rightLabel={strings('opportunity.data_source')}
        onPressRight={() => openScene('hospitalDataSource')}
      />
      <CustomFlatList
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        data={rows}
        status={status}
        keyExtractor={({ GroupId }) => GroupId}
        onEndReachedThreshold={0.1}
        onRefresh={load}
        onEndReached={pages.more}
        ListEmptyComponent={<View />}
        renderItem={({ item }) => <RankingRow item={item} language={language} />}
      />
    </View>
  );
}

/**
 * `row` and `texts` share the minimum height of 82, which puts the bottom border of `texts` at the
 * lower edge of the row. By these widths the line starts after 56 + 50 + 12 = 118 points, beside
 * the logo, and ends 16 before the right edge. `winner` is positioned absolutely, so it doesn't
 * push the rank number out of the middle of `place`.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 82, paddingRight: 16 },
  place: { alignItems: 'center', justifyContent: 'center', width: 56 },
  rank: { ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, fontStyle: 'italic', color: '$grayDarkFont3' },
  best: { color: BaseColors.rankColor },
  winner: { position: 'absolute', top: 24, width: 7, height: 7 },
  logo: { width: 50, height: 50 },
  texts: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 82,
    marginLeft: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  name: { fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  address: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  addressIcon: { width: 14, height: 14 },
  addressText: { flex: 1, marginLeft: 4, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
