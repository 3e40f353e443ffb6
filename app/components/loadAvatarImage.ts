import { VISITOR_TYPE } from '../state/accounts/userEnums';
import { Images } from '../theme/images';
import { DefaultAvatars } from '../theme/morePictures';
import { hashCode } from '../utils/texts';

/** The picture of a member who has not uploaded one: always the same one for the same member. */
export function loadAvatarImage(type?: string, avatar?: string) {
  if (type === VISITOR_TYPE) return Images.visitor.logo;
  const pictures = DefaultAvatars[(type ?? '') as keyof typeof DefaultAvatars] ?? DefaultAvatars.Other;
  return pictures[hashCode(avatar) || 0];
}
