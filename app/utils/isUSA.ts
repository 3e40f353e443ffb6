import { Country } from '../services/constants/locale';
import { session } from '../services/session';

export const isUSA = () => session.user.locale === Country.USA;
