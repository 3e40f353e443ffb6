/*
 * Draws the picture entries of the opportunity home: two ranking lists side by side and one wide
 * entry for a custom request. The rankings open their own scene and report the tap, while the
 * request entry leaves its press to the caller. In each entry the picture fills the whole area and
 * comes before the text, so the words are painted on top of it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import { FontStyles } from '../../../theme/fonts';
import { OpportunityPictures } from '../../../theme/opportunityPictures';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { OpportunityModuleHeader } from './OpportunityModuleHeader';

interface EntryProps {
  testID: string;
  picture: PictureSource;
  text: string;
  /**
   * Width divided by height. The row sets the width, and the height follows from it.
   */
  ratio: number;
  onPress: () => void;
}

/** A picture with its words over the left side. */
const Entry = ({ testID, picture, text, ratio, onPress }: EntryProps) => (
  <PressableOpacity testID={testID} style={[styles.entry, { aspectRatio: ratio }]} onPress={onPress}>
    <Picture source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
    {/* The picture does not grow with its words. */}
    <Text numberOfLines={3} maxFontSizeMultiplier={1.2} style={styles.text}>
      {text}
    </Text>
  </PressableOpacity>
);

/** The lists of ranked institutions. */
export function InstitutionalRanking() {
  useTheme();
  // Builds one entry from a single ranking type, which serves as test id, scene parameter and
  // reported value alike. 'Hospital' gives the test id `ranking_Hospital` and opens
  // groupRankingList with that type. In a window 375 wide, the paddings of 16 and the gap of 15
  // leave 328, so each entry is 164 wide and, by the ratio, 101 high.
  const ranking = (rankingType: string, picture: PictureSource, text: string) => (
    <Entry
      testID={`ranking_${rankingType}`}
      picture={picture}
      text={text}
      ratio={164 / 101}
      onPress={() => {
        openScene('groupRankingList', { rankingType });
        analytics.onWrapperAttrEvent('tap_opportunity_group_rank', rankingType);
      }}
    />
  );
  return (
    <View style={styles.section}>
      <OpportunityModuleHeader title={strings('opportunity.institution_rank')} />
      <View style={styles.rankings}>
        {ranking('Hospital', OpportunityPictures.hospitalRanking, strings('opportunity.hospital_ranking'))}
        {ranking('Education', OpportunityPictures.educationRanking, strings('opportunity.school_ranking'))}
      </View>
    </View>
  );
}

/** Leads to the request for an opportunity that is not among these. */
export function OpportunityApplyEntry({ onPress }: { onPress: () => void }) {
  useTheme();
  return (
    <View style={[styles.section, styles.request]}>
      <PressableOpacity testID="custom_opportunity" style={styles.requestEntry} onPress={onPress}>
        <Picture source={OpportunityPictures.customRequest} contentFit="cover" style={StyleSheet.absoluteFill} />
        <Text numberOfLines={2} style={styles.requestText}>
          {strings('opportunity.custom_request')}
        </Text>
      </PressableOpacity>
    </View>
  );
}

/**
 * The entries hide their overflow because the picture would otherwise cover the rounded corners.
 * Their text is a fixed white, since it lies on a picture and not on a themed background. The
 * request entry has a fixed height of 60, which holds its two lines of 20 at normal text size.
 */
const styles = createStyles({
  section: { marginTop: 40 },
  rankings: { flexDirection: 'row', gap: 15, paddingHorizontal: 16 },
  entry: { flex: 1, overflow: 'hidden', borderRadius: 4 },
  text: {
    width: '68%',
    padding: 12,
    ...FontStyles.style.bold,
    fontSize: 15,
    lineHeight: 20,
    color: ThemeColors.white,
  },
  request: { paddingHorizontal: 16 },
  requestEntry: { justifyContent: 'center', height: 60, overflow: 'hidden', borderRadius: 4 },
  requestText: {
    width: '62%',
    paddingLeft: 16,
    ...FontStyles.style.bold,
    fontSize: 15,
    lineHeight: 20,
    color: ThemeColors.white,
  },
});
