/*
 * Lays out one page of grid entries in four columns and decides where a press leads. Each press is
 * first reported to analytics and then goes by the entry's route type: to a handler of the parent,
 * to the scene of medical cases, or through openSpot for the rest. The parent supplies the
 * member's data and the handlers, so nothing is read from the store here.
 */
import { memo } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { MustFit } from '../../../platform/mustFit';
import { openScene } from '../../../navigations/navigation';
import { openSpot } from '../../../navigations/openSpot';
import { analytics } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import { APP_PAGE } from '../../../services/constants/scenes';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { SpotEvent } from '../../../state/feeds/spotEvent';
import { createStyles } from '../../../theme/styleSheet';
import { bannerPicture } from '../../../components/Banner/bannerPicture';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { routeDataOf } from './gridRoute';

/**
 * Also used by the parent to work out how many entries make a page and how wide a placeholder
 * shape is.
 */
export const GRID_COLUMNS = 4;
const SIDE_SPACE = 14;
/** The longest word fits into its column also on the narrowest phones. */
const fontSizeIn = (column: number) => Math.min(12, column / 6.5);

interface Props {
  /** The entries of one page. */
  data: readonly SpotEvent[];
  language: Language;
  profile?: { AppCountry?: string };
  username?: string | null;
  /** Called with the tag's id before the page of a tag opens. */
  onPressTagGrid: (tagId: string) => void;
  onPressMedicalToday: () => void;
}

/** One page of the entries to the parts of the application. */
export const HomeGrid = memo(function HomeGrid({ data, language, profile, username, ...handlers }: Props) {
  useTheme();
  // A window 360 wide gives (360 - 28) / 4 = 83 for a column and the full font size of 12; one 320
  // wide gives 73 and a size of about 11.2.
  const width = (useWindowDimensions().width - 2 * SIDE_SPACE) / GRID_COLUMNS;

  const open = (entry: SpotEvent) => {
    const { RouteType, RouteData, Title, TagName } = entry;
    // The Chinese title is sent whatever the language, so one entry is counted under one name.
    analytics.onWrapperAttrEvent('tap_home_style_box', Title?.zh);
    if (RouteType === APP_PAGE.MEDICAL_TODAY) {
      handlers.onPressMedicalToday();
    } else if (RouteType === APP_PAGE.MEDICAL_CASE) {
      // Title comes after the spread and so wins over a Title in the route data. The name of the
      // tag is used, not the title of the entry.
      openScene('medicalCase', { ...RouteData, Title: inEitherLanguage(TagName, language) });
    } else {
      // A tag is noted first and then opened like other entries: this branch does not end the
      // function.
      if (RouteType === APP_PAGE.TAG_PAGE_LIST) handlers.onPressTagGrid(String(RouteData?.TagId));
      // The entry is copied with its new route data, since the original belongs to the store. For
      // some web pages routeDataOf adds the username to the address.
      openSpot({ ...entry, RouteData: routeDataOf(entry, { ...profile, username }) }, language);
    }
  };

  return (
    <MustFit value>
      <View style={styles.page}>
        {data.map((entry, index) => (
          <PressableOpacity
            key={entry.kqvId}
            testID={`home_grid_${index}`}
            style={[styles.entry, { width }]}
            onPress={() => open(entry)}
          >
            <Picture source={bannerPicture(entry, language)} style={styles.icon} />
            <Text numberOfLines={2} style={[styles.title, { fontSize: fontSizeIn(width) }]}>
              {inEitherLanguage(entry.Title, language)}
            </Text>
          </PressableOpacity>
        ))}
      </View>
    </MustFit>
  );
});

/**
 * The padding at the sides must stay equal to what the column width subtracts, or the fourth entry
 * would wrap to the next row.
 */
const styles = createStyles({
  page: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: SIDE_SPACE },
  entry: { alignItems: 'center', paddingTop: 12 },
  icon: { width: 52, height: 52 },
  title: {
    marginTop: 4,
    paddingHorizontal: 1,
    lineHeight: 16,
    textAlign: 'center',
    color: '$commonDarkFont2',
  },
});
