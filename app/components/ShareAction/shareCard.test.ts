import { config } from '../../services/config';
import type { ShareType, ShareWay } from '../../services/constants/share';
import { translationsReady } from '../../services/translations';
import type { SharedItem } from './sharedItem';
import { appendOssQueryParam, getUrl } from './shareLink';
import { getShareInfo } from './shareTexts';
import { getShareImgUrl } from './shareThumbnail';

beforeAll(() => translationsReady);

const FRIEND = 2;
const MOMENTS = 3;
const names = (en: string) => ({ en, zh: `中${en}` });
const doctor = { DisplayName: names('Ann'), Position: names('Surgeon'), Affiliation: { Name: names('Harbour') } };
const place = { Country: names('Norway'), City: names('Bergen') };

const cards: [ShareType, ShareWay, SharedItem, title: string, description: string][] = [
  ['activity', FRIEND, { ContentSummary: 'Hi', CreatorType: 'Individual', Creator: doctor }, 'Hi', 'Ann | Harbour'],
  ['activity', MOMENTS, { EntityType: 'Article', Title: 'News', ContentSummary: 'Hi' }, 'Halvora | News', ''],
  ['userProfile', FRIEND, doctor, 'Ann-Profile Detail', 'Surgeon | Harbour'],
  [
    'course',
    FRIEND,
    { Title: names('Sleep'), Files: [{ Length: 59 }, { Length: 1 }], ViewCount: 7 },
    'Sleep',
    '2 Min\n7 Views',
  ],
  ['course', FRIEND, { Title: names('Sleep'), BroadCastType: 'Live' }, '[Halvora Webinar]Sleep', ''],
  [
    'conferenceDetail',
    FRIEND,
    { Title: 'Forum', StartDate: '2026-05-09T12:00:00', ...place },
    'Forum',
    'May 9, Bergen Norway, looking forward to you!',
  ],
  ['medWordDetail', MOMENTS, { Word: 'heart' }, "【Dr. Quill's Med English】heart ", ''],
  ['navbarWebView', FRIEND, { link: 'https://a.b' }, ' ', 'https://a.b'],
  ['badge', FRIEND, {}, 'Halvora', ''],
];
it.each(cards)('writes the card of %s for scene %s', (shareType, shareID, data, title, description) => {
  expect(getShareInfo({ data, shareType, shareID, language: 'en' })).toEqual({ title, description });
});

it('picks the thumbnail by kind, scene and avatar version, with the cover for what is missing', () => {
  const thumbnail = (shareType: ShareType, data: SharedItem, shareID: ShareWay = FRIEND) =>
    getShareImgUrl({ data, shareType, shareID, language: 'en' }).replace(config.ossPath, '');
  const cover = config.shareHalvoraIcon.replace(config.ossPath, '');
  const folders = { GroupId: 'g', DateBucket: 'd' };
  expect([
    thumbnail('userProfile', { UserId: '7' }),
    thumbnail('userProfile', { UserId: '7', AvatarVersion: 2 }),
    thumbnail('activity', {
      ...folders,
      PictureFileNames: ['p.jpg'],
      EntityType: 'Article',
      CoverImageFileName: 'c.jpg',
    }),
    thumbnail('activity', { ...folders, PictureFileNames: [], EntityType: 'Article', CoverImageFileName: 'c.jpg' }),
    thumbnail('opportunity', { Institution: { LogoFilename: 'l.png' } }, MOMENTS),
    thumbnail('groupDetail', { AvatarVersion: 1, LogoFilename: 'l.png', LogoVersion: '3' }),
  ]).toEqual([
    cover,
    '/static/img/users/7.jpg',
    '/static/img/post/g/d/p.jpg',
    '/static/img/post/g/d/c.jpg',
    cover,
    '/static/img/groups/l.png?v=3',
  ]);
  expect([
    appendOssQueryParam('a?v=3', 'x=1'),
    appendOssQueryParam('a', 'x=1'),
    appendOssQueryParam('', 'x=1'),
  ]).toEqual(['a?v=3&x=1', 'a?x=1', '']);
});

it('links to the item, or to the address that the item brings', () => {
  expect([
    getUrl('1', 'activity', 'zh'),
    getUrl('1', 'customAcademy', 'en'),
    getUrl('1', 'invite', 'en', { inviteUrl: 'https://join' }),
  ]).toEqual([
    `${config.baseShareUrl}/activity/1?language=zh`,
    `${config.baseShareUrl}/customAcademy?aId=1&language=en`,
    'https://join',
  ]);
});
