import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { FontStyles } from './fonts';
import { BaseColors, ThemeColors } from './palette';

const borderBottom = { borderBottomWidth: 0.5, borderBottomColor: BaseColors.borderColor } as const;
const centredRow = { flexDirection: 'row', alignItems: 'center' } as const;
const active = { color: BaseColors.theme };
const saveBtn = { padding: 5, width: 65, fontSize: 16, textAlign: 'right', color: BaseColors.unAllow } as const;
const required = { color: BaseColors.txtMainRed };
const medium = { fontFamily: FontStyles.type.bold } as const;

/** What both kinds of date row share. */
const dateRow = {
  datePicker: { width: '100%' },
  dateInput: { borderWidth: 0, alignItems: 'flex-start' },
  dateTouchBody: { height: 30 },
  dateText: { marginLeft: 15, color: ThemeColors.gray4A },
  sub_dateText: { color: ThemeColors.gray4A },
  dateTitle: { fontSize: 14, color: BaseColors.textareaPlaceholder },
  sub_dateTitle: { fontSize: 16, color: BaseColors.gray20 },
  btnTextConfirm: { fontSize: 16, color: BaseColors.theme },
  btnTextCancel: { fontSize: 16, color: BaseColors.textareaPlaceholder },
  arrow: { width: 15, height: 15 },
  itemRight: { ...centredRow, justifyContent: 'flex-end' },
  itemMiddle: { flex: 1, justifyContent: 'center' },
  sub_itemMiddle: { flex: 1, ...centredRow },
} satisfies Record<string, ViewStyle | TextStyle | ImageStyle>;

/** Styles of the editors, by the kind of form. */
export const formStyles = {
  exp: {
    ...dateRow,
    borderBottom,
    saveBtn,
    submitBtn: saveBtn,
    activeSaveBtn: active,
    navActive: active,
    backIcon: { width: 25, height: 25 },
    dateContainer: { flexDirection: 'row', alignItems: 'flex-end', height: 62 },
    itemLeft: { ...centredRow, paddingLeft: 15 },
    dataItemRight: { ...centredRow, paddingRight: 15 },
    titleInput: { height: 44, fontSize: 16, color: BaseColors.gray20 },
    delContainer: { height: 50, marginTop: 20, alignItems: 'center', justifyContent: 'center' },
    cardContainer: { padding: 15, ...borderBottom },
    cardRight: { flex: 1, marginLeft: 10 },
    cardTitle: { ...medium, lineHeight: 20, color: BaseColors.gray20 },
    cardDesc: { fontSize: 13, color: BaseColors.gray55 },
    cardTime: { fontSize: 12, color: BaseColors.bfColor },
    sub_required: { fontSize: 16, ...required },
    timeRight: { marginLeft: 'auto' },
    icon: { width: 20, height: 20 },
  },
  control: {
    ...dateRow,
    dateContainer: { ...centredRow, paddingRight: 20, paddingBottom: 10, ...borderBottom },
    dateTitleContainer: centredRow,
    sub_required: { fontSize: 12, ...required },
  },
  profile: {
    container: { backgroundColor: BaseColors.greyf7 },
    modules: { marginBottom: 10, backgroundColor: BaseColors.white },
    cardContainer: { paddingHorizontal: 15 },
    formContainer: { paddingHorizontal: 15, backgroundColor: BaseColors.white },
    moduleTitle: { ...centredRow, justifyContent: 'space-between', padding: 15 },
    moduleTitleText: { fontSize: 16, lineHeight: 22, color: BaseColors.common },
    textStyle: { fontSize: 14, color: BaseColors.gray20 },
  },
  navbar: {
    navBarContainer: { ...centredRow, justifyContent: 'space-between' },
    listIcon: { width: 20, height: 20 },
    leftIcon: { width: 50 },
    rightIcon: { width: 65 },
    doneBtn: { width: 75, fontSize: 16, textAlign: 'right', color: BaseColors.unAllow },
    activeDoneBtn: active,
  },
  userInfo: {
    headerTitle: { marginTop: 50, fontSize: 30, color: BaseColors.gray20, ...medium },
    formItems: { marginTop: 30 },
    itemName: { ...centredRow, minHeight: 44 },
    itemNameText: { fontSize: 16, color: BaseColors.gray20 },
    requiredTip: required,
    itemRight: { flex: 1, ...centredRow, justifyContent: 'flex-end' },
    contentText: { fontSize: 16, color: BaseColors.placeholder },
    filledText: { color: BaseColors.gray20 },
    unfilledArrow: { width: 15, height: 15 },
    titleBottom: { marginBottom: 10 },
  },
} satisfies Record<string, Record<string, ViewStyle | TextStyle | ImageStyle>>;
