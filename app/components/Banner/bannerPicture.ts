import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import type { SpotEvent } from '../../state/feeds/spotEvent';

/** The address of the picture that editors gave an entry. */
export function bannerPicture({ BannerFileName }: Pick<SpotEvent, 'BannerFileName'>, language: Language) {
  const name = BannerFileName?.[language];
  return name && `${config.staticBanner}${name}`;
}
