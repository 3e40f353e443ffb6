import { Dimensions } from 'react-native';
import { IsAndroid } from '../../../platform/screen';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';

const OPERATORS: Record<string, { zh: string; en: string } | undefined> = {
  中国移动: { zh: '中国移动', en: 'China Mobile' },
  中国联通: { zh: '中国联通', en: 'China Unicom' },
  中国电信: { zh: '中国电信', en: 'China Telecom' },
};

/** Heights are those of a page 650 points high below a bar of 60. */
const offset = (top: number) => Math.floor((Dimensions.get('window').height * (top - 60)) / 650);
const onAndroid = <Value>(value: Value, onIOS: Value) => (IsAndroid() ? value : onIOS);

/** How the carriers' kit draws its page. Pictures are resources of the native package. */
export const onePassUiConfig = (operator: string, language: Language) => ({
  statusBarColor: '#FFFFFF',
  lightColor: false,
  statusBarHidden: false,
  navColor: '#FFFFFF',
  navTextColor: '#333333',
  navText: ' ',
  navTextSize: 18,
  webNavColor: '#FFFFFF',
  webNavTextColor: '#333333',
  webNavTextSize: 18,
  navReturnImgPath: 'icon_nav_back_gray',
  navReturnImgWidth: onAndroid(24, 48),
  navReturnImgHeight: onAndroid(24, 48),
  logoImgPath: 'onepass_logo',
  logoWidth: 80,
  logoHeight: 80,
  logoOffsetY: offset(100),
  numberColor: '#333333',
  numberSize: 32,
  numberFieldOffsetY: offset(onAndroid(200, 220)),
  sloganTextColor: '#8C8C8C',
  sloganTextSize: 16,
  sloganOffsetY: offset(onAndroid(247, 277)),
  sloganText: strings('register.authentication', { type: OPERATORS[operator]?.[language] ?? '' }),
  logBtnText: strings('login.login_btn_text'),
  logBtnTextColor: '#FFFFFF',
  logBtnTextSize: 18,
  logBtnBackgroundPaths: ['onepass_login_btn_normal', 'onepass_login_btn_press', 'onepass_login_btn_unable'],
  logBtnBackgroundPath: 'login_btn_normal',
  logBtnOffsetY: offset(onAndroid(312, 359)),
  switchAccHidden: true,
  privacyBefore: '登录即同意 ',
  privacyEnd: '',
  checkboxHidden: false,
  privacyState: false,
  vendorPrivacyPrefix: ' ',
  vendorPrivacySuffix: ' ',
  privacyTextSize: 12,
  appPrivacyBaseColor: '#B2B2B2',
  appPrivacyColor: '#0EA8FF',
  privacyBottomOffsetY: offset(87),
});
