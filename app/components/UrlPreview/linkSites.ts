export const WECHAT_ARTICLES = 'mp.weixin.qq.com';
export const WECHAT_PICTURES = 'mmbiz.qpic.cn';
export const SINA_MEDICAL_NEWS = 'med.sina.com';
export const FACEBOOK = 'www.facebook.com';
export const TWITTER = 'twitter.com';

/** With its port, when the address names one. */
export const hostOf = (link: string) => link.split('/')[2] ?? '';
