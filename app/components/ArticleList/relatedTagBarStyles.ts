import { StyleSheet } from 'react-native';
import { FontStyles } from '../../theme/fonts';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { textTab } from '../ScrollableTabView/TextTabs';

const BAR_HEIGHT = 46;
const BUTTON_WIDTH = 36;

/** The looks of lists that a bar of tags splits into pages. */
export const relatedTagBarStyles = createStyles({
  container: { flex: 1, overflow: 'hidden', backgroundColor: '$backgroundColor' },
  tabBarStyle: {
    height: BAR_HEIGHT,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  // Lets the last tab be scrolled out from under the button.
  tabsContainerStyle: { paddingRight: BUTTON_WIDTH },
  ...textTab,
  activeBorder: { ...textTab.activeBorder, backgroundColor: '$btnTheme' },
  // For a pager that draws a line of its own under the tabs.
  height0: { height: 0 },
  zIndex_1: { zIndex: 1 },
  topRight: { position: 'absolute', top: 0, right: 0, alignItems: 'flex-end', width: 60, pointerEvents: 'box-none' },
  // The tabs fade out under this picture.
  bgStyle: { position: 'absolute', width: 60, height: 45, pointerEvents: 'none' },
  rightBtn: { alignItems: 'center', justifyContent: 'center', width: BUTTON_WIDTH, height: BAR_HEIGHT },
  btnStyle: { width: 24, height: 24 },
  model: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    backgroundColor: '$backgroundThirdColor',
  },
  topHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    height: BAR_HEIGHT,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  selectTitle: { flex: 1, paddingLeft: 16 },
  title: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  bgColor: { backgroundColor: '$backgroundThirdColor' },
  selectView: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16, paddingBottom: 40 },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 80,
    height: 28,
    borderRadius: 14,
    backgroundColor: '$backgroundSecondColor',
  },
  selectedTag: { backgroundColor: '$btnTheme' },
  tagText: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$fontColor2' },
  selectedText: { ...FontStyles.style.bold, color: ThemeColors.white },
});
