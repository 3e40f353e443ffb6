import { RootToast } from '../components/Toast/RootToast';
import { api } from '../services/api';
import { openHalvoraContact } from './halvoraContact';
import { ShownError } from './shownError';

jest.mock('../services/analytics', () => ({}));
jest.mock('../services/api', () => ({ api: { getEnquiryAssistant: jest.fn(), enterSessionByMemberIds: jest.fn() } }));
const showToast = jest.spyOn(RootToast, 'show').mockImplementation();

const getAssistant = jest.mocked(api.getEnquiryAssistant);
const enterSession = jest.mocked(api.enterSessionByMemberIds);

const openScene = jest.fn();

test('customer service opens as a chat, or not at all', async () => {
  getAssistant.mockResolvedValue({});
  await openHalvoraContact(openScene);
  expect(enterSession).not.toHaveBeenCalled();

  getAssistant.mockResolvedValue({ AssistantMemberId: 'm1', AssistantName: { en: 'Quill', zh: '小助手' } });
  enterSession.mockRejectedValueOnce(new ShownError('busy'));
  await openHalvoraContact(openScene, 'en');
  expect(showToast).toHaveBeenCalledWith('busy', expect.objectContaining({ error: true }));
  expect(openScene).not.toHaveBeenCalled();

  enterSession.mockResolvedValue({ SessionId: 's1' });
  await openHalvoraContact(openScene, 'en');
  expect(enterSession).toHaveBeenLastCalledWith({ IsEnquiryService: true, MemberIds: ['m1'] });
  expect(openScene).toHaveBeenCalledWith('chatRoom', { data: 's1', title: 'Quill' });
});
