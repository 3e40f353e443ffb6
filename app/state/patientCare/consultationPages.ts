import { APP_PAGE } from '../../services/constants/scenes';

/** The list that serves each kind of consultation. */
export const CONSULTATION_PAYLOAD_MAP = {
  Phone: APP_PAGE.PHONE_CONSULTATIONS,
  PictureText: APP_PAGE.MY_CONSULTATIONS,
} as const;
