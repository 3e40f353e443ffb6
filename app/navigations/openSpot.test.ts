import { openNamedScene } from './navigation';
import { openSpot } from './openSpot';

jest.mock('./navigation', () => ({ openNamedScene: jest.fn() }));

test.each([
  ['its tag', { TagName: { en: 'Pain', zh: '疼痛' }, Title: { en: 'All about pain' } }, 'Pain'],
  [
    'itself, where only the title is in the reader’s language',
    { TagName: { zh: '疼痛' }, Title: { en: 'Pain' } },
    'Pain',
  ],
  [
    'its tag in the other language, where both lack one',
    { TagName: { zh: '疼痛' }, Title: { zh: '关于疼痛' } },
    '疼痛',
  ],
])('the page of a spot is headed by %s', (_, names, title) => {
  openSpot({ RouteType: 'topicList', RouteData: { id: 7 }, ...names }, 'en');
  expect(openNamedScene).toHaveBeenLastCalledWith('topicList', { id: 7, title });
});
