import { StyleSheet } from 'react-native';
import { FontStyles } from '../../theme/fonts';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

const BAR_HEIGHT = 46;
const chip = { height: 28, minWidth: 80, justifyContent: 'center', alignItems: 'center', borderRadius: 14 } as const;

/** The looks of lists that a bar of tags splits into pages. */
export const relatedTagBarStyles = createStyles({
  container: { flex: 1, overflow: 'hidden', backgroundColor: '$backgroundColor' },
  tabBarStyle: {
    flexDirection: 'row',
    alignItems: 'center',
    height: BAR_HEIGHT,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  tabs: { flex: 1 },
  page: { flex: 1 },
  rightBtn: { alignItems: 'center', justifyContent: 'center', width: 44, height: BAR_HEIGHT },
  btnStyle: { width: 24, height: 24 },
  // The tabs fade out under this picture. It fades from top to bottom, so it is turned to fade from left to right.
  bgStyle: {
    position: 'absolute',
    top: 10.5,
    right: 33.5,
    width: BAR_HEIGHT - 1,
    height: 24,
    transform: [{ rotate: '-90deg' }],
    pointerEvents: 'none',
  },
  model: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    backgroundColor: '$backgroundThirdColor',
  },
  topHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: BAR_HEIGHT,
    paddingLeft: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  title: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  selectView: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16, paddingBottom: 40 },
  card: { ...chip, backgroundColor: '$backgroundSecondColor' },
  selectedTag: { backgroundColor: '$btnTheme' },
  tagText: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$fontColor2' },
  selectedText: { ...FontStyles.style.bold, color: ThemeColors.white },
});
