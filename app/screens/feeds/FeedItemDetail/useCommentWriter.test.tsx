import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { COMMENT_POST } from '../../../state/feeds/actions';
import { GROUP_COMMENT_POST } from '../../../state/group/actions';
import { emptyGroupPage } from '../../../state/group/groupPage';
import { signedInStore } from '../../../state/testStore';
import { useCommentWriter } from './useCommentWriter';

jest.mock('../../../services/api');

test.each([
  ['the name of the institution on what its page has opened', 'own', 'own'],
  ['the own name on what a notification has opened', undefined, undefined],
  ['the own name on what the page of an institution opened that others look after', 'other', undefined],
])('a moderator comments in %s', (_, gId, institution) => {
  const pageOf = (kqvId: string, Maintain: boolean) => ({
    ...emptyGroupPage,
    groupDetail: { kqvId, CanDoList: { Maintain } },
  });
  const store = signedInStore({ group: { pages: { own: pageOf('own', true), other: pageOf('other', false) } } });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const item = { FeedItemId: 'post' };
  const { result } = renderHook(() => useCommentWriter({ item, gId, language: 'en', onSend: jest.fn() }), { wrapper });
  const { type, preview } = result.current.toRequest('Welcome');
  expect([type, preview?.Institution?.Id]).toEqual(
    institution ? [GROUP_COMMENT_POST.REQUEST, institution] : [COMMENT_POST.REQUEST, undefined],
  );
});
