import { Country } from '../../../services/constants/locale';
import type { SpotEvent } from '../../../state/feeds/spotEvent';
import { getQueryStringParameter } from '../../../utils/webAddresses';

interface Member {
  AppCountry?: string;
  username?: string | null;
}

/** What the scene of a grid entry is opened with. Web pages with `setName` in their address greet members abroad by name. */
export function routeDataOf({ RouteData }: SpotEvent, { AppCountry, username }: Member) {
  const url = RouteData?.url;
  if (typeof url !== 'string' || AppCountry !== Country.USA) return RouteData;
  if (!getQueryStringParameter('setName', url.replaceAll('&amp;', '&'))) return RouteData;
  return { ...RouteData, url: `${url}&username=${encodeURIComponent(username ?? '')}` };
}
