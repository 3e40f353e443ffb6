/*
 * Checks that a comment on an application is found only if the member wrote it and it belongs to
 * no decision.
 */
import { api } from '..';
import { session } from '../../session';
import { applicationComment } from './opportunities';

jest.mock('..');

test('neither the same words of the other side nor those of a decision pass for a comment', async () => {
  session.auth.currentUserId = 'lin';
  const comment = { kqvId: 'own', UserId: 'lin', Text: 'Welcome', CreatedDate: new Date(5).toISOString() };
  // Both share the text and time of the real comment; the first differs in its author, the second
  // in having a status.
  const others = [
    { ...comment, kqvId: 'of the applicant', UserId: 'wang' },
    { ...comment, kqvId: 'offer', EntityStatus: 'OfferMade' },
  ];
  const find = async (...Comments: (typeof comment)[]) => {
    jest.mocked(api.getApplicantComments).mockResolvedValue({ Comments });
    return (await applicationComment({ ApplicationId: 'a1', Text: 'Welcome' }, 1))?.kqvId;
  };
  expect([await find(...others), await find(...others, comment)]).toEqual([undefined, 'own']);
});
