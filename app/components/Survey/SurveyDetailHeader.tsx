import { Text, View } from 'react-native';
import { isIphoneX, isIOS } from '../../platform/screen';
import { NAV_BAR_HEIGHT } from '../../theme/adaptStyles';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';

/** How much the cards cover of the header. */
export const OVERLAP = 48;

/** The picture with the survey's title; the first card lies over its lower edge. */
export const SurveyDetailHeader = ({ title }: { title: string }) => (
  <View style={styles.header}>
    <Picture source={Images.survey.bg_survey_header} contentFit="cover" style={styles.picture} />
    <View style={styles.leastHeight} />
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
  </View>
);

const styles = createStyles({
  header: { flexDirection: 'row', backgroundColor: '#6C9ADF' },
  // The least height is a part of the width. A longer title makes the header higher.
  leastHeight: { width: 0, paddingTop: `${(100 * 214) / 375}%` },
  picture: { position: 'absolute', top: isIOS && !isIphoneX() ? -20 : 0, width: '100%', height: '100%' },
  title: {
    ...FontStyles.style.bold,
    // Keeps the title clear of the sheet in the picture.
    width: `${(100 * 250) / 375}%`,
    marginTop: NAV_BAR_HEIGHT + 4,
    marginLeft: 16,
    marginBottom: OVERLAP + 12,
    fontSize: 24,
    lineHeight: 32,
    color: ThemeColors.white,
  },
});
