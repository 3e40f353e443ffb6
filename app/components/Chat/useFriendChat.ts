import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { ListedMember } from '../../state/connection/memberSummary';
import { ShownError } from '../../utils/shownError';
import { useOpening } from '../Control/useOpening';

/** Opens the chat with a friend, unless the member has gone on meanwhile. */
export function useFriendChat(onOpened?: () => void) {
  const language = useLanguage();
  const scene = useScene();
  return useOpening(async ({ Id, DisplayName }: ListedMember) => {
    const session = await api.enterSessionByMemberIds({ MemberIds: [Id] });
    if (!session) throw new ShownError(strings('common.fetchError'));
    return () => {
      scene.open('chatRoom', { data: [session.SessionId], title: inEitherLanguage(DisplayName, language) });
      onOpened?.();
    };
  });
}
