import type { openScene } from '../navigations/navigation';
import { analytics } from '../services/analytics';
import { api } from '../services/api';
import { inEitherLanguage } from '../services/translations/byLanguage';
import { showError } from './rootToast';

/** Opens the chat with customer service from a scene, whose own `open` it takes. */
export async function openHalvoraContact(
  open: typeof openScene,
  language: 'en' | 'zh' = 'zh',
  attributes?: Record<string, string>,
) {
  try {
    if (attributes) {
      analytics.onEventWithAttributes('tap_customer_service', attributes);
    }
    const { AssistantMemberId, AssistantName } = await api.getEnquiryAssistant();
    if (!AssistantMemberId) return;
    const session = await api.enterSessionByMemberIds({ IsEnquiryService: true, MemberIds: [AssistantMemberId] });
    if (session) open('chatRoom', { data: session.SessionId, title: inEitherLanguage(AssistantName, language) });
  } catch (error) {
    showError(error);
  }
}
