/*
 * Draws the author of a message and turns a press into navigation. The author's role decides which
 * page opens and whether a default picture by gender is offered, while the kind of chat decides
 * which server address the picture comes from. A message without a user gets an empty author, so
 * it still draws and a press does nothing.
 */
import { openScene } from '../../navigations/navigation';
import { config } from '../../services/config';
import { PARTICIPANTS_ROLE } from '../../state/chat/chatConstants';
import { GENDER_AVATAR_MAP } from '../../state/patientCare/patientCareConstants';
import { createStyles } from '../../theme/styleSheet';
import { UserAvatar } from '../UserAvatar';
import type { MessageRowProps } from './rowProps';

interface Props extends Pick<MessageRowProps, 'currentMessage' | 'isCareChat' | 'isConsultationChat'> {
  /**
   * Supplied by the caller, not read from the author here.
   */
  name: string;
}

/** The author's picture, which opens the author's page. */
export function ChatAvatar({ currentMessage: { user: author = { _id: '' } }, name, ...chat }: Props) {
  const isPatient = author.role === PARTICIPANTS_ROLE.Patient;
  const openPage = () => {
    // Each page needs its own id. Without a pid for a patient, or a memberId for anyone else, the
    // press is ignored.
    if (isPatient && author.pid) openScene('patientDetail', { pId: author.pid, hideButton: true });
    else if (!isPatient && author.memberId) openScene('friendDetail', { id: author.memberId });
  };
  return (
    <UserAvatar
      avatar={author.avatar}
      avatarVersion={author.AvatarVersion}
      type={author.UserType}
      name={name}
      extension={author.extension}
      staticAvatarUrl={chat.isCareChat || chat.isConsultationChat ? config.staticDoctorsUrl : config.staticAvatarUrl}
      initDefaultAvatar={isPatient ? GENDER_AVATAR_MAP[author.gender as keyof typeof GENDER_AVATAR_MAP] : undefined}
      avatarStyle={styles.avatar}
      onAvatarPress={openPage}
    />
  );
}

const styles = createStyles({ avatar: { width: 40, height: 40, borderRadius: 20 } });
