import type { TextStyle, ViewStyle } from 'react-native';
import type { ThemeMode } from '../services/constants/theme';
import { AppStyles } from './appStyles';
import { FontStyles } from './fonts';
import { ThemeColors } from './palette';

interface ThemeRecord {
  name: ThemeMode;
  foreground: string;
  fontColor: TextStyle;
  fontColor2?: TextStyle;
  fontColor3?: TextStyle;
  backgroundColor: ViewStyle;
  backgroundSecondColor: ViewStyle;
  backgroundThirdColor: ViewStyle;
  backgroundForthColor: ViewStyle;
  mediumFont: TextStyle;
  mediumCommonFont: TextStyle;
  h5Font: TextStyle;
  normalFont: TextStyle;
  smallFont: TextStyle;
  mainContainer: ViewStyle;
  iphoneXContainer: ViewStyle;
  iphoneXBackContainer: ViewStyle;
  container: ViewStyle;
  backContainer: ViewStyle;
  navBar: { background: ViewStyle; title: TextStyle };
  feedGrid: ViewStyle;
  followText?: TextStyle;
}

const { style: font } = FontStyles;
const { mainContainer } = AppStyles.screen;
const on = (backgroundColor: string) => ({ backgroundColor });

/** Ready styles for components that know the mode. A style that a mode lacks leaves the component its own. */
export const themes: Record<ThemeMode, ThemeRecord> = {
  light: {
    name: 'light',
    foreground: ThemeColors.dark,
    fontColor: { color: ThemeColors.black },
    backgroundColor: on(ThemeColors.whiteF7),
    backgroundSecondColor: on(ThemeColors.whiteF7),
    backgroundThirdColor: on(ThemeColors.white),
    backgroundForthColor: on(ThemeColors.whiteF7),
    mediumFont: { ...font.medium, color: ThemeColors.black },
    mediumCommonFont: { lineHeight: 22, fontSize: FontStyles.size.medium, color: ThemeColors.black },
    h5Font: { ...font.h5, color: ThemeColors.black },
    normalFont: { ...font.normal, color: ThemeColors.black },
    smallFont: { ...font.small, color: ThemeColors.weak },
    mainContainer: { ...mainContainer, ...on(ThemeColors.white) },
    iphoneXContainer: { ...mainContainer, ...on(ThemeColors.white) },
    iphoneXBackContainer: { ...mainContainer, ...on(ThemeColors.whiteF7) },
    container: { flex: 1, ...on(ThemeColors.white) },
    backContainer: { flex: 1, ...on(ThemeColors.whiteF7) },
    navBar: { background: { ...on(ThemeColors.white), alignItems: 'center' }, title: { color: ThemeColors.black } },
    feedGrid: { marginBottom: 8 },
  },
  dark: {
    name: 'dark',
    foreground: ThemeColors.white,
    fontColor: { color: ThemeColors.darkFont },
    fontColor2: { color: ThemeColors.darkFont2 },
    fontColor3: { color: ThemeColors.darkFont3 },
    backgroundColor: on(ThemeColors.dark),
    backgroundSecondColor: on(ThemeColors.darkSecond),
    backgroundThirdColor: on(ThemeColors.darkThird),
    backgroundForthColor: on(ThemeColors.darkForth),
    mediumFont: { ...font.medium, color: ThemeColors.darkFont },
    mediumCommonFont: { lineHeight: 24, fontSize: FontStyles.size.medium, color: ThemeColors.darkFont },
    h5Font: { ...font.h5, color: ThemeColors.darkFont },
    normalFont: { ...font.normal, color: ThemeColors.darkFont2 },
    smallFont: { ...font.small, color: ThemeColors.darkFont3 },
    mainContainer: { ...mainContainer, ...on(ThemeColors.darkThird) },
    iphoneXContainer: { ...mainContainer, ...on(ThemeColors.dark) },
    iphoneXBackContainer: { ...mainContainer, ...on(ThemeColors.dark) },
    container: { flex: 1, ...on(ThemeColors.darkThird) },
    backContainer: { flex: 1, ...on(ThemeColors.dark) },
    navBar: {
      background: { ...on(ThemeColors.darkThird), alignItems: 'center' },
      title: { color: ThemeColors.darkFont },
    },
    feedGrid: { marginBottom: 5 },
    followText: { color: ThemeColors.followText },
  },
};
