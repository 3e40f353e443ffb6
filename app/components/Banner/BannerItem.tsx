import { openSpot } from '../../navigations/openSpot';
import { analytics } from '../../services/analytics';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import { Picture, type PictureProps } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { bannerPicture } from './bannerPicture';

interface Props {
  item: Partial<SpotEvent>;
  language: Language;
  width: number;
  height: number;
  style?: PictureProps['style'];
  /** Called once the banner's scene is open. */
  onPress?: () => void;
  /** The analytics event of a tap. */
  eventId?: string;
  index: number;
  preLabel?: string;
  accessible?: boolean;
}

export function BannerItem({ item, language, width, height, style, index, preLabel, ...props }: Props) {
  const { RouteType, RouteData, Title } = item;
  const title = inEitherLanguage(Title, language);
  const press = () => {
    if (!RouteType || !RouteData) return;
    openSpot({ RouteType, RouteData, Title }, language);
    props.onPress?.();
    if (props.eventId) analytics.onWrapperAttrEvent(props.eventId, title || Object.values(RouteData)[0]);
  };
  return (
    <PressableOpacity
      testID={`home_banner_${preLabel ? `${preLabel}_` : ''}${index}`}
      accessible={props.accessible ?? true}
      accessibilityLabel={title}
      opacity={1}
      onPress={press}
    >
      <Picture source={bannerPicture(item, language)} contentFit="cover" style={[style, { width, height }]} />
    </PressableOpacity>
  );
}
