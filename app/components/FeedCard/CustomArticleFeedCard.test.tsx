import { render, screen } from '@testing-library/react-native';
import { translationsReady } from '../../services/translations';
import type { FeedItem } from '../../state/feeds/feedItem';
import { Images } from '../../theme/images';
import { Picture } from '../Picture/Picture';
import { ArticleAuthorAndCount } from './ArticleAuthorAndCount';
import { CustomArticleFeedCard } from './CustomArticleFeedCard';

const place = { GroupId: 'g', DateBucket: 'd', PictureFileNames: ['first.jpg', 'second.jpg'] };
const item = { Title: 'Seven findings', ContentSummary: 'A spare probe?', Author: 'Lin Yue', ...place } as FeedItem;
const Institution = { Id: 'i', Name: { en: 'Huashan Hospital' } };

beforeAll(() => translationsReady);

test.each<[string, Partial<FeedItem>, string[], string]>([
  [
    'an article',
    { EntityType: 'Article', CoverImageFileName: 'cover.jpg', CreatorType: 'Individual', NewsFeedViewCount: 999 },
    ['Seven findings', 'Lin Yue', '999 Views'],
    '/g/d/cover.jpg?',
  ],
  [
    'a post of an institution',
    { EntityType: 'Post', CreatorType: 'Institution', NewsFeedViewCount: 1000 },
    ['A spare probe?', 'Huashan Hospital', '1.0k Views'],
    '/g/d/first.jpg',
  ],
])('%s names its author and shows its own picture', (_, kind, texts, picture) => {
  render(<CustomArticleFeedCard data={{ ...item, Institution, ...kind }} language="en" />);
  for (const text of texts) screen.getByText(text);
  expect(screen.UNSAFE_getByType(Picture).props.source).toContain(picture);
});

test('a post without a picture has the one for news, and the author shows only where asked for', () => {
  render(<CustomArticleFeedCard data={{ kqvId: 'p', EntityType: 'Post' }} language="en" />);
  expect(screen.UNSAFE_getByType(Picture).props.source).toBe(Images.group.group_news_feed_default_pic);
  render(<ArticleAuthorAndCount data={{ ...item, CreatorType: 'Individual' }} language="en" />);
  expect(screen.queryByText('Lin Yue')).toBeNull();
});
