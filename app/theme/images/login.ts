import { icon } from './icon';

export const login = {
  logo: require('../pictures/brand/logo.svg'),
  wechat_login: require('../pictures/signIn/wechat.svg'),
  linkedin_logo: require('../pictures/signIn/linkedIn.svg'),
  apple_signin_logo_light: require('../pictures/signIn/appleLight.svg'),
  apple_signin_logo_dark: require('../pictures/signIn/appleDark.svg'),
  password_hide: icon(require('lucide-static/icons/eye-off.svg'), '$iconColor'),
  password_show: icon(require('lucide-static/icons/eye.svg'), '$iconColor'),
};
