import { config } from '../../services/config';

const local = `${config.baseUrl}/links`;

/** The services that tell of links and shorten them. Without a setting of its own each is asked of our own server. */
export const linkServices = {
  preview: process.env.EXPO_PUBLIC_LINK_PREVIEW_URL || `${local}/preview`,
  baidu: process.env.EXPO_PUBLIC_BAIDU_SHORT_LINK_URL || `${local}/baidu`,
  baiduToken: process.env.EXPO_PUBLIC_BAIDU_SHORT_LINK_TOKEN || '',
  bitly: process.env.EXPO_PUBLIC_BITLY_URL || `${local}/bitly`,
  bitlyToken: process.env.EXPO_PUBLIC_BITLY_TOKEN || '',
  weibo: process.env.EXPO_PUBLIC_WEIBO_SHORT_LINK_URL || `${local}/weibo`,
  weiboKey: process.env.EXPO_PUBLIC_WEIBO_APP_KEY || '',
};
