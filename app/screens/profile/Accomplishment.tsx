/*
 * Asks for the totals of a member's publications and awards and draws a row for each total above
 * zero, which opens the matching list. The responses are not used here: they reach the card
 * through the store, so known totals show at once while new ones load. One's own figures and those
 * of others are kept in different places there, and `isSelf` decides both where to read and what
 * the requests are told.
 */
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CardTitle } from '../../components/CardTitle';
import { useStoreRequests } from '../../components/LoadedPage/useStoreRequest';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { sectionStyles, sectionTitle } from '../../components/Profile/sectionStyles';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { THEME_MODE } from '../../services/constants/theme';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { getAwardSummary, getPublicationSummary } from '../../state/profile/actions';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  /**
   * Whose figures are requested, and the member whose list opens on a press.
   */
  uId: string;
  /** The signed-in member's own ones. */
  isSelf?: boolean;
  /**
   * Chooses the language in which the latest publication or award is named.
   */
  language: Language;
  /** The lists that open cannot be edited. */
  readOnly?: boolean;
  /**
   * Leaves out the line between the two rows.
   */
  hiddenBorder?: boolean;
}

/** How many publications and awards a member has, with the latest of each. Without any it draws nothing. */
export function Accomplishment({ uId, isSelf = false, language, readOnly, hiddenBorder }: Props) {
  // Needed for the icons, which exist as separate pictures for light and dark; colours in the
  // styles go by name instead.
  const isDark = useTheme() === THEME_MODE.DARK;
  const request = useStoreRequests();
  // For other members this is undefined until something about them is stored, hence the empty
  // object on the next line.
  const known = useSelector(({ profile }: RootState) => (isSelf ? profile : profile.accomplishmentsOf[uId]));
  const { publicationTotal, latestPub, awardTotal, latestAward } = known ?? {};
  // Runs on mounting and again for another member, even if totals are already known. `request` is
  // a dependency, so it has to stay the same function between renders, or each render would ask
  // again.
  useEffect(() => {
    request(getAwardSummary(uId, isSelf), getPublicationSummary(uId, isSelf));
  }, [request, uId, isSelf]);

  const { publications, publications_dark, award, award_dark } = Images.profile;
  // Both rows are described first and filtered afterwards, so a total that is 0 or not known yet
  // drops its row. With 12 publications and no awards one row is left, and being the last it gets
  // no line below. An award is named by `AwardName`, and by its `Info` if that is missing or
  // empty.
  const rows = [
    {
      scene: 'publicationList' as const,
      name: strings('common.publication'),
      total: publicationTotal,
      latest: inEitherLanguage(latestPub?.Info, language),
      icon: isDark ? publications_dark : publications,
    },
    {
      scene: 'awardsList' as const,
      name: strings('profile.awards'),
      total: awardTotal,
      latest: latestAward?.AwardName || inEitherLanguage(latestAward?.Info, language),
      icon: isDark ? award_dark : award,
    },
  ].filter(({ total }) => total);
  // Stands below all hooks, because they have to run in the same order on each render, also while
  // there is nothing to draw.
  if (!rows.length) return null;
  return (
    <View style={[styles.card, sectionStyles.card]}>
      <CardTitle
        hiddenIcon
        type="accomplishment"
        title={strings('profile.accomplishments')}
        customStyle={sectionTitle}
      />
      {rows.map(({ scene, name, total, latest, icon }, index) => (
        <PressableOpacity
          key={scene}
          testID={scene}
          style={[styles.row, !hiddenBorder && index < rows.length - 1 && styles.bordered]}
          onPress={() => openScene(scene, { userId: uId, readOnly })}
        >
          <Picture source={icon} style={styles.icon} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.name}>{`${name}(${total})`}</Text>
            <Text numberOfLines={1} style={styles.latest}>
              {latest}
            </Text>
          </View>
          <Picture source={Images.arrow.profile_label_right_arrow} style={styles.arrow} />
        </PressableOpacity>
      ))}
    </View>
  );
}

/**
 * The line is on the row, which has the side margins, so it does not reach the edges of the card.
 */
const styles = createStyles({
  card: { backgroundColor: '$backgroundThirdColor' },
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 16, paddingVertical: 12 },
  bordered: { borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' },
  icon: { width: 28, height: 28, marginRight: 12 },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$fontColor2' },
  latest: { marginTop: 2, fontSize: 12, lineHeight: 17, color: '$commonDarkFont2' },
  arrow: { width: 16, height: 16, marginLeft: 8 },
});
