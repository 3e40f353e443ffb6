import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { getStatusBarHeight, ifIphoneX, IsAndroid } from '../platform/screen';
import { cardStyles, itemCell } from './cardStyles';
import { formStyles } from './formStyles';
import { BaseColors, ThemeColors } from './palette';

type Property = keyof ViewStyle;

/** One entry for each value: `spaces('mrTop', 'marginTop', [5, 10])` gives `mrTop5` and `mrTop10`. */
function spaces<Name extends string, Side extends Property, Value extends number>(
  name: Name,
  side: Side,
  values: Value[],
) {
  const entries: Record<string, unknown> = Object.fromEntries(
    values.map((value) => [`${name}${value}`, { [side]: value }]),
  );
  return entries as { [Key in `${Name}${Value}`]: Record<Side, number> };
}

const bottomInset = ifIphoneX(34, 0);
const onWhite = { backgroundColor: BaseColors.white };

/**
 * Small ready styles that screens lay under their own. Their colours are those of the light mode: a screen that follows
 * the mode lists its own sheet after them.
 */
export const commonStyles = {
  flex1: { flex: 1 },
  flexGrow1: { flexGrow: 1 },
  flexRow: { flexDirection: 'row' },
  flexColumn: { flexDirection: 'column' },
  flexBetweenCenter: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  flexRowWrap: { flexDirection: 'row', flexWrap: 'wrap' },
  flexRowAlignCenter: { flexDirection: 'row', alignItems: 'center' },
  flexRowCenter: { flexDirection: 'row', alignItems: 'center' },
  justifyEnd: { justifyContent: 'flex-end' },
  justifyCenter: { justifyContent: 'center' },
  alignCenter: { alignItems: 'center' },
  alignSelfEnd: { alignSelf: 'flex-end' },

  ...spaces('mrRight', 'marginRight', [0, 5, 8, 10, 15, 20, 30, 35, 40, 50]),
  ...spaces('mrLeft', 'marginLeft', [0, 5, 10, 15, 20, 30]),
  ...spaces('mrTop', 'marginTop', [0, 5, 10, 15, 20, 25, 30, 35, 50]),
  ...spaces('mrBottom', 'marginBottom', [0, 5, 10, 12, 15, 20, 30, 40, 50]),
  marHorizon: { marginHorizontal: 40 },
  ...spaces('pd', 'padding', [0, 4]),
  ...spaces('pdBottom', 'paddingBottom', [0, 10, 15, 20, 25, 30]),
  ...spaces('pdTop', 'paddingTop', [0, 4, 8, 10, 15, 300]),
  ...spaces('pdRight', 'paddingRight', [15, 50]),
  ...spaces('pdLeft', 'paddingLeft', [5, 15, 20, 25, 40, 45]),
  ...spaces('pdVertical', 'paddingVertical', [5, 15]),
  ...spaces('pdHorizontal', 'paddingHorizontal', [15, 16, 20]),

  font12: { fontSize: 12 },
  font14: { fontSize: 14 },
  font16: { fontSize: 16 },
  width85: { width: 85 },
  height0: { height: 0 },
  colorTheme: { color: BaseColors.theme },
  backColorWhite: onWhite,
  backColorF7: { backgroundColor: BaseColors.greyf7 },
  backColorTransparent: { backgroundColor: 'transparent' },
  itemCard: { paddingHorizontal: 12, paddingVertical: 6 },

  borderBottom: { borderBottomWidth: 0.5, borderBottomColor: BaseColors.borderColor },
  noBorderBottom: { borderBottomWidth: 0 },
  noBorderRight: { borderRightWidth: 0 },

  container: { flex: 1, padding: 30, paddingTop: ifIphoneX(24, 0), ...onWhite },
  containerPdTop16: { flex: 1, padding: 30, paddingTop: 16, ...onWhite },
  searchContainer: { flex: 1, paddingTop: getStatusBarHeight(true), ...onWhite },
  btnBottomContainer: { flex: 1, paddingBottom: bottomInset, ...onWhite },
  iPhoneXPaddingBottom: { paddingBottom: bottomInset },
  iPhoneXBottom: { bottom: bottomInset },
  noInternetContainer: { flex: 1, ...onWhite },
  modalContainer: { borderTopLeftRadius: 20, borderTopRightRadius: 20, margin: 0, marginTop: 100 },
  modalNav: { paddingTop: 0, height: 44 },

  itemCell,
  cardBoxShadow: { shadowColor: ThemeColors.grayDDD, shadowOffset: { width: 1, height: 4 }, shadowOpacity: 0.4 },
  painAcademyCardShadow: {
    elevation: 4,
    shadowColor: ThemeColors.shadowColor,
    shadowOffset: { width: 3, height: 5 },
    shadowOpacity: 0.3,
  },
  meShadowStyle: {
    borderBottomColor: BaseColors.borderColor,
    borderBottomWidth: IsAndroid() ? 0.5 : 0,
    shadowColor: ThemeColors.d8eColor,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.4,
  },
  navBarShadow: {
    elevation: 4,
    shadowColor: ThemeColors.d8eColor,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.4,
    borderBottomWidth: 0,
  },
  navBarNoShadow: {
    elevation: 0,
    shadowColor: BaseColors.white,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0,
    borderBottomWidth: 0.5,
    borderBottomColor: BaseColors.borderColor,
  },

  textInputNormal: { borderColor: BaseColors.borderColor },
  textInputSuccess: { borderColor: BaseColors.theme },
  textInputError: { borderColor: BaseColors.error },
  callingCodeText: { color: '#73777A', paddingTop: 5, marginRight: 15 },
  activeButton: { backgroundColor: '#03A9F4' },
  androidSpinnerColor: '#009688',
  containerBg: { backgroundColor: '#efeff4' },
  containerShadow: { borderColor: ThemeColors.e1Color, borderLeftWidth: 1 },

  ...formStyles,
  ...cardStyles,

  colors: {
    txtMain: BaseColors.theme,
    txtMainRed: BaseColors.txtMainRed,
    txtDescription: BaseColors.gray55,
    txtDark: BaseColors.gray20,
    txtWhite: BaseColors.white,
    bgMain: BaseColors.theme,
    bgMainDark: ThemeColors.btnBlue,
    bgMainRed: BaseColors.txtMainRed,
    bgWhite: BaseColors.white,
    bgError: BaseColors.error,
    bgChat: BaseColors.greyf7,
    bgSuccess: BaseColors.lightGreen,
    bdMain: BaseColors.theme,
    bdMainRed: BaseColors.txtMainRed,
    bdWhite: BaseColors.white,
    bdLine: BaseColors.borderColor,
    bdInput: BaseColors.borderColor,
    insLeft: BaseColors.theme,
    assLeft: '#EEB546',
  },
} satisfies Record<
  string,
  ViewStyle | TextStyle | ImageStyle | string | Record<string, ViewStyle | TextStyle | string | object>
>;
