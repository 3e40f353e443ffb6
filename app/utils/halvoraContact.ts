import { openScene } from '../navigations/navigation';
import { ANALYTICS_EVENT, analytics } from '../services/analytics';
import { api } from '../services/api';
import type { NameByLanguage } from '../services/translations/byLanguage';
import { showError } from './rootToast';

interface EnquiryAssistant {
  AssistantMemberId?: string;
  AssistantName?: NameByLanguage;
}

/** Opens the chat with customer service. */
export async function openHalvoraContact(language: 'en' | 'zh' = 'zh', attributes?: Record<string, string>) {
  try {
    if (attributes) {
      const { eventId, eventLabel } = ANALYTICS_EVENT.tap_customer_service;
      analytics.onEventWithAttributes(eventId, eventLabel, attributes);
    }
    const { AssistantMemberId, AssistantName } = ((await api.getEnquiryAssistant()) ?? {}) as EnquiryAssistant;
    if (!AssistantMemberId) return;
    const { SessionId } = (await api.enterSessionByMemberIds({
      IsEnquiryService: true,
      MemberIds: [AssistantMemberId],
    })) as { SessionId: string };
    openScene('chatRoom', { data: SessionId, title: AssistantName?.[language] });
  } catch (error) {
    showError(error);
  }
}
