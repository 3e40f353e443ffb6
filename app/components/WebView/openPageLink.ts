import { openNamedScene, openScene } from '../../navigations/navigation';
import { openWebPage } from '../../platform/openWebPage';
import { APP_ROUTE_PARAMS } from '../../services/constants/scenes';
import { isURL } from '../../utils/validation';

const PICTURE = /\.(png|jpg|gif)$/i;

const idParameters = new Map(Object.entries(APP_ROUTE_PARAMS));

/** Opens a link that was tapped in rich text; what is no link of ours, no picture and no web address is ignored. */
export function openPageLink(link: string) {
  if (PICTURE.test(link)) {
    openScene('imageViewPage', { imageUrl: link });
  } else if (link.startsWith('app:')) {
    const [, scene, id] = link.split('/');
    const parameter = idParameters.get(scene);
    openNamedScene(scene, id && parameter ? { [parameter]: id } : undefined);
  } else if (isURL(link)) {
    openWebPage(link);
  }
}
