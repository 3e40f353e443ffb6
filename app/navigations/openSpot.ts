import type { Language } from '../services/constants/locale';
import { inEitherLanguage } from '../services/translations/byLanguage';
import type { SpotEvent } from '../state/feeds/spotEvent';
import { openNamedScene } from './navigation';

type Placed = Pick<SpotEvent, 'RouteType' | 'RouteData' | 'TagName' | 'Title'>;

/** Opens what editors have placed somewhere, headed by the name of its tag or else by its own title. */
export function openSpot({ RouteType, RouteData, TagName, Title }: Placed, language: Language) {
  const title =
    TagName?.[language] ||
    Title?.[language] ||
    inEitherLanguage(TagName, language) ||
    inEitherLanguage(Title, language);
  openNamedScene(RouteType, { ...RouteData, ...(title && { title }) });
}
