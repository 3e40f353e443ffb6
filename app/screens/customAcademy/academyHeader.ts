import { ifIphoneX } from '../../platform/screen';
import { config } from '../../services/config';
import type { CustomAcademy } from '../../state/customAcademy/academyRecord';

const RESIZED = '?x-oss-process=image/resize,limit_0,w_750,h_';

/** The height of an open header, by the width of the window. */
export const headerHeight = (width: number, fromTab?: boolean) =>
  Math.floor(((fromTab ? ifIphoneX(180, 136) : ifIphoneX(209, 185)) * width) / 375);

/** The residency tab always has the same picture; elsewhere it comes with the academy. */
export function headerPicture({ BackgroundFile }: Partial<CustomAcademy>, fromTab?: boolean) {
  if (fromTab) {
    const cut = ifIphoneX('', '/crop,x_0,y_88,w_750,h_272');
    return `${config.staticBanner}residency_tab_bg.png${RESIZED}360${cut}`;
  }
  const cut = ifIphoneX('', '/crop,x_0,y_48,w_750,h_370');
  return BackgroundFile?.app && `${config.staticAcademyIcon}${BackgroundFile.app}${RESIZED}418${cut}`;
}
