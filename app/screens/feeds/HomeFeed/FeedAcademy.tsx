import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { openSpot } from '../../../navigations/openSpot';
import { analytics } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { SpotEvent } from '../../../state/feeds/spotEvent';
import type { RootState } from '../../../state/rootReducer';
import { FontStyles } from '../../../theme/fonts';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { CommonBanner } from '../../../components/Banner/CommonBanner';
import { Placeholder, PlaceholderBlock } from '../../../components/CustomPlaceholder/Placeholder';
import { CustomModuleHeader } from '../../../components/ModuleHeader/CustomModuleHeader';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';

/** The cards take these in turn: the bar on the left, and the ground from right to left. */
const SCHEMES = [
  { bar: '#8DC8FF', ground: ['#F4F9FF', '#E2F0FF'] },
  { bar: '#FFBF97', ground: ['#FFFAF6', '#FFF2E9'] },
  { bar: '#75DFEA', ground: ['#F4FCFD', '#D8F5F8'] },
] as const;
const DARK_GROUND = [ThemeColors.darkForth, ThemeColors.darkForth] as const;
const RIGHT = { x: 1, y: 0 };
const LEFT = { x: 0, y: 0 };

const WIDTH = 109;
const HEIGHT = 84;
/** The width of the window that the cards were drawn for. */
const DRAWN_FOR = 375;
const useCardWidth = () => (WIDTH * useWindowDimensions().width) / DRAWN_FOR;

function openAcademy(academy: SpotEvent, language: Language) {
  if (!academy.RouteType || !academy.RouteData) return;
  openSpot(academy, language);
  analytics.onWrapperAttrEvent('tap_home_academy', academy.Title?.zh);
}

/** The academies that the home feed leads to. */
export const FeedAcademy = memo(function FeedAcademy({ language }: { language: Language }) {
  const dark = checkIsDark(useTheme());
  const width = useCardWidth();
  const academies = useSelector(({ feeds }: RootState) => feeds.homePageAcademy);
  const isLoading = useSelector(({ feeds }: RootState) => feeds.loadingHomePageAcademy);
  if (!academies.length && !isLoading) return null;

  const renderCard = (academy: SpotEvent, index: number) => {
    const { bar, ground } = SCHEMES[index % SCHEMES.length];
    return (
      <PressableOpacity
        key={academy.kqvId}
        testID={`home_academy_${index}`}
        style={styles.card}
        onPress={() => openAcademy(academy, language)}
      >
        <LinearGradient
          colors={dark ? DARK_GROUND : ground}
          start={RIGHT}
          end={LEFT}
          style={[styles.ground, { width, borderLeftColor: bar }]}
        >
          <Text numberOfLines={1} style={styles.title}>
            {inEitherLanguage(academy.Title, language)}
          </Text>
          <Text numberOfLines={2} style={styles.description}>
            {inEitherLanguage(academy.Description, language)}
          </Text>
        </LinearGradient>
      </PressableOpacity>
    );
  };

  return (
    <View style={styles.module}>
      <CustomModuleHeader title={strings('feeds.academy')} containerStyle={styles.header} />
      {academies.length ? (
        <CommonBanner data={academies} renderItem={renderCard} contentContainerStyle={styles.cards} />
      ) : (
        <FeedAcademyPlaceholder itemCount={3} />
      )}
    </View>
  );
});

function FeedAcademyPlaceholder({ itemCount }: { itemCount: number }) {
  const width = useCardWidth();
  return (
    <Placeholder
      animate="fade"
      shapes={
        <View style={styles.shapes}>
          {Array.from({ length: itemCount }, (_, index) => (
            <PlaceholderBlock key={index} width={width} height={HEIGHT} style={styles.card} />
          ))}
        </View>
      }
    />
  );
}

const styles = createStyles({
  module: { paddingTop: 20 },
  header: { marginBottom: 12, paddingHorizontal: 16 },
  cards: { paddingLeft: 16, paddingRight: 6 },
  shapes: { flexDirection: 'row', paddingLeft: 16, overflow: 'hidden' },
  card: { marginRight: 10 },
  ground: { height: HEIGHT, paddingTop: 12, paddingHorizontal: 8, borderLeftWidth: 3, borderRadius: 4 },
  title: { ...FontStyles.style.bold, fontSize: 13, lineHeight: 20, color: '$fontColor' },
  description: { marginTop: 4, fontSize: 11, lineHeight: 16, color: '$grayDarkFont2' },
});
