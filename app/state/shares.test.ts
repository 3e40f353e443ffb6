import { api } from '../services/api';
import * as academy from './academy/actions';
import { shareGroupToChatSession } from './group/actions';
import { shareMedWordToChatSessions } from './medicalEnglish/actions';
import { shareMeetupToChatSession } from './meetup/actions';
import { shareOpportunityToChatSessions } from './opportunity/actions';
import { settle, signedInStore } from './testStore';
import { shareSummaryToChatSession } from './uptodate/actions';

jest.mock('../services/api');

test('what goes into chats arrives under the name that the server has for its id', async () => {
  const store = signedInStore();
  const shares = [
    [academy.shareCourseToChatSession, api.shareCourseToChatSessions, 'CourseId'],
    [academy.shareGuideToChatSession, api.shareGuideToChatSessions, 'GuideId'],
    [academy.shareAcademyToChatSessions, api.shareAcademyToChatSessions, 'AcademyId'],
    [shareMeetupToChatSession, api.shareMeetupToChatSessions, 'MeetupId'],
    [shareGroupToChatSession, api.shareGroupToChatSessions, 'GroupId'],
    [shareOpportunityToChatSessions, api.shareOpportunityToChatSessions, 'OpportunityId'],
    [shareMedWordToChatSessions, api.shareMedWordToChatSessions, 'MedWordId'],
    [shareSummaryToChatSession, api.shareSummaryToChatSessions, 'SummaryId'],
  ] as const;
  for (const [share] of shares) store.dispatch(share({ kqvId: 'item', SessionIds: ['chat'] }));
  await settle();
  for (const [, send, name] of shares) expect(send).toHaveBeenCalledWith({ [name]: 'item', SessionIds: ['chat'] });
});
