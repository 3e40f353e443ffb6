import { StyleSheet } from 'react-native';
import { ifIphoneX } from '../platform/screen';
import { FontStyles } from './fonts';
import { Metrics } from './metrics';

const { style: font } = FontStyles;

/** Where things stand on a screen. Colours come from the records of each mode. */
export const AppStyles = {
  screen: {
    /** The outermost box, which keeps clear of the phone's home bar. */
    mainContainer: { flex: 1, paddingBottom: ifIphoneX(34, 0) },
    backgroundImage: StyleSheet.absoluteFill,
    container: { flex: 1, paddingHorizontal: Metrics.marginHorizontal },
    section: { paddingVertical: Metrics.section },
    sectionText: { ...font.normal, marginVertical: Metrics.smallMargin },
    subtitle: { ...font.medium, marginBottom: Metrics.smallMargin },
    titleText: { ...font.h5, marginBottom: Metrics.baseMargin },
  },
  darkLabelContainer: { padding: Metrics.smallSpace, borderRadius: Metrics.baseRadius },
  darkLabel: font.small,
  groupContainer: { flexDirection: 'row', alignItems: 'center', marginVertical: Metrics.marginVertical },
  sectionTitle: { ...font.medium, marginVertical: Metrics.baseMargin },
} as const;
