import { ifIphoneX } from '../../platform/screen';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

const row = { flexDirection: 'row', alignItems: 'center', height: 50 } as const;
const line = { ...row, borderBottomWidth: 1, borderBottomColor: '$borderColor2' } as const;
const button = { flex: 0, height: 46, borderRadius: 23 } as const;

/** Shared styles of the screens for signing in, binding an account and setting a password. */
export const loginStyles = createStyles({
  page: { flex: 1, backgroundColor: '$whiteAndDark' },
  content: { flexGrow: 1, paddingHorizontal: 28, paddingVertical: 24 },
  title: { marginBottom: 28, fontSize: 26, lineHeight: 34, ...FontStyles.style.bold, color: '$fontColor' },
  intro: { marginTop: -16, marginBottom: 12, fontSize: 14, lineHeight: 20, color: '$grayDarkFont2' },
  tips: { fontSize: 12, lineHeight: 18, color: '$grayDarkFont2' },
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, marginTop: 12 },
  linkText: { fontSize: 14, color: '$btnTheme' },

  // Fields: a pill on the sign-in screens, a line below where the form marks what is right
  fields: { gap: 16, marginBottom: 32 },
  pill: { ...row, borderRadius: 25, paddingLeft: 16, backgroundColor: '$quizBackgroundColor' },
  line,
  validLine: { ...line, borderBottomColor: '$btnTheme' },
  field: { flex: 1, minWidth: 0, borderRadius: 0, backgroundColor: 'transparent' },
  input: { minWidth: 0, paddingLeft: 0, paddingRight: 4, fontSize: 16, color: '$fontColor' },
  validInputStyle: { paddingRight: 44, fontSize: 18, ...FontStyles.style.bold },
  refusal: { marginTop: 8, paddingHorizontal: 16, fontSize: 12, lineHeight: 18, color: '$txtMainRedFont' },
  callingCode: { marginRight: 12, fontSize: 16, color: '$fontColor2' },
  // Higher while it says why a number is refused
  phoneContainer: { alignSelf: 'stretch', minHeight: row.height },
  authCodeContainer: { ...row, gap: 12 },
  flexible: { flex: 1, minWidth: 0 },
  imageCode: { width: 100, height: 30 },
  countDown: {
    minWidth: 135,
    height: 50,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    borderWidth: 1,
    borderColor: '$btnTheme',
  },
  countDownDisabled: { borderColor: '$borderColor2' },
  countDownText: { fontSize: 14, color: '$btnTheme' },
  countDownTextDisabled: { color: '$grayDarkFont3' },
  androidClearIcon: { width: 16, height: 16, marginTop: 24, marginHorizontal: 12 },
  passwordHide: { marginTop: 24, marginRight: 5 },

  // Buttons
  btnRoundContainer: button,
  submit: { marginTop: 32 },
  buttonShadow: {
    shadowColor: '$shadowColorTheme',
    shadowOffset: { width: 0, height: 6 },
    shadowOpacity: 0.3,
    shadowRadius: 12,
  },
  disabledText: { color: '$themeDarkFont3' },
  disabledOutlinedText: { color: '$grayDarkFont3' },
  thirdLogin: { flexDirection: 'row', justifyContent: 'center', height: 40, marginBottom: 28 },
  wechatArea: { width: 68, alignItems: 'center' },
  wechatIcon: { width: 40, height: 40, borderRadius: 20 },

  footerContainer: { paddingBottom: ifIphoneX(20, 0) },
});

/** Without a mark the field is a pill; with one it stands on a line that takes the theme colour when the text is right. */
export const fieldLook = (isValid?: boolean) => {
  if (isValid === undefined) return loginStyles.pill;
  return isValid ? loginStyles.validLine : loginStyles.line;
};
