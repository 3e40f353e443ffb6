/*
 * Runs `useCommentWriter` and `useCommentText` together against a real store, since the rules
 * tested here arise between them: the writer names the key, and the text hook reads and keeps the
 * text under it. The tests cover in whose name a comment goes out, which text belongs to which
 * answer, and what happens to text typed during sending.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { api } from '../../../services/api';
import { COMMENT_POST } from '../../../state/feeds/actions';
import { GROUP_COMMENT_POST } from '../../../state/group/actions';
import { emptyGroupPage } from '../../../state/group/groupPage';
import { signedInStore } from '../../../state/testStore';
import type { FeedComment } from '../../../state/feeds/feedComment';
import { useCommentText } from './useCommentText';
import { useCommentWriter } from './useCommentWriter';

jest.mock('../../../services/api');
// Lets `write` open the bar directly, without the sign-in step around it.
jest.mock('../../../navigations/authDecorator', () => ({ authDecorator: (act: () => void) => act }));

const pageOf = (kqvId: string, Maintain: boolean) => ({
  ...emptyGroupPage,
  groupDetail: { kqvId, CanDoList: { Maintain } },
});

/**
 * Each call renders hooks of its own. Pass the same store twice to get two pages that share their
 * state, as one test below does.
 */
function renderWriter(store = signedInStore(), gId?: string) {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const use = () => {
    const writer = useCommentWriter({ item: { FeedItemId: 'post' }, gId, language: 'en', onSend: jest.fn() });
    return { writer, ...useCommentText('post', writer.textKey) };
  };
  return renderHook(use, { wrapper }).result;
}

test.each([
  ['the name of the institution on what its page has opened', 'own', 'own'],
  ['the own name on what a notification has opened', undefined, undefined],
  ['the own name on what the page of an institution opened that others look after', 'other', undefined],
])('a moderator comments in %s', (_, gId, institution) => {
  // Both pages are in the store, so only `Maintain` decides between 'own' and 'other'.
  const store = signedInStore({ group: { pages: { own: pageOf('own', true), other: pageOf('other', false) } } });
  const { type, preview } = renderWriter(store, gId).current.writer.toRequest('Welcome');
  expect([type, preview?.Institution?.Id]).toEqual(
    institution ? [GROUP_COMMENT_POST.REQUEST, institution] : [COMMENT_POST.REQUEST, undefined],
  );
});

test('an answer that was begun goes to whom it was written for, however its field is left and opened again', () => {
  const page = renderWriter();
  const commentOf = (kqvId: string) => ({ kqvId, DisplayName: { en: kqvId } }) as FeedComment;
  const answer = (kqvId: string) => act(() => page.current.writer.answer(commentOf(kqvId)));
  const type = (text: string) => act(() => page.current.field.onChangeText(text));
  // Passes on whether the field holds text: true resumes the kept answer, false drops it for a
  // plain comment.
  const saySomething = () => act(() => page.current.writer.write(page.current.field.value !== ''));
  const written = () => [page.current.writer.answered?.kqvId, page.current.field.value];

  answer('Ann');
  type('For Ann');
  act(() => page.current.writer.close());
  saySomething();
  expect(written()).toEqual(['Ann', 'For Ann']);
  // Ben's text has the key 'answer.Ben', so the field is empty while Ann's words wait under
  // 'answer.Ann'.
  answer('Ben');
  expect(written()).toEqual(['Ben', '']);
  saySomething();
  expect(written()).toEqual([undefined, '']);
  answer('Ann');
  expect(written()).toEqual(['Ann', 'For Ann']);
});

test('what was begun in the name of an institution waits there, and so does what was begun as oneself', () => {
  const store = signedInStore({ group: { pages: { own: pageOf('own', true) } } });
  const pages = [renderWriter(store, 'own'), renderWriter(store)];
  const written = () => pages.map(({ current: { writer, field } }) => [writer.answered?.kqvId, field.value]);
  act(() => pages[0].current.field.onChangeText('We meet at noon'));
  act(() => pages[1].current.writer.answer({ kqvId: 'Ann' } as FeedComment));
  act(() => pages[1].current.field.onChangeText('Between us'));
  expect(written()).toEqual([
    [undefined, 'We meet at noon'],
    ['Ann', 'Between us'],
  ]);
  // The key moves from 'comment.own.post' to 'answer.own.Ann'. It is not 'answer.Ann', so the
  // words written as oneself do not appear.
  act(() => pages[0].current.writer.answer({ kqvId: 'Ann' } as FeedComment));
  expect(written()).toEqual([
    ['Ann', ''],
    ['Ann', 'Between us'],
  ]);
});

test('a comment may begin like the one that is still on its way', async () => {
  let answer = () => {};
  // Keeps the request open until `answer` is called, so that the test can type in between.
  jest.mocked(api.commentPost).mockReturnValue(new Promise((resolve) => (answer = () => resolve({} as never))));
  const page = renderWriter();
  const type = (text: string) => act(() => page.current.field.onChangeText(text));
  type('Yes');
  let outcome: Promise<unknown> | undefined;
  // The callback returns nothing; if it returned the promise, `act` would wait for an answer that
  // has not been given yet.
  act(() => void (outcome = page.current.send('Yes', page.current.writer.toRequest('Yes'))));
  expect(page.current.field.value).toBe('');
  // Typing marks the text as new, which shows it although the same words are still being sent.
  type('Yes');
  expect(page.current.field.value).toBe('Yes');
  await act(async () => {
    answer();
    await outcome;
  });
  // The finished request must not clear the field, because its text was typed after the sending
  // began.
  expect(page.current.field.value).toBe('Yes');
});
