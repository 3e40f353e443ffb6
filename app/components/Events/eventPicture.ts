import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { EventPictures } from '../../theme/eventPictures';

/** The picture of a medical event, or the one for all that have none. */
export const eventPicture = (FileName: string | null | undefined, language: Language) =>
  FileName ? `${config.staticEventImageUrl}${language}/${FileName}` : EventPictures.event;
