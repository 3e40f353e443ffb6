import { Pressable } from 'react-native';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { openNamedScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { config } from '../../services/config';
import type { NameByLanguage } from '../../services/translations/byLanguage';
import { Picture, type PictureProps } from '../Picture/Picture';

/** A banner as the server names it, with the scene that it opens. */
export interface Banner {
  RouteType?: string;
  RouteData?: Record<string, unknown>;
  Title?: NameByLanguage;
  BannerFileName?: NameByLanguage;
  SpotId?: string;
}

interface Props {
  item: Banner;
  language: 'en' | 'zh';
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
  const { RouteType, RouteData, Title, BannerFileName } = item;
  const title = Title?.[language];
  const press = useGuardedPress(() => {
    if (!RouteType || !RouteData) return;
    openNamedScene(RouteType, { ...RouteData, title });
    props.onPress?.();
    if (props.eventId) analytics.onWrapperAttrEvent(props.eventId, title || Object.values(RouteData)[0]);
  });
  return (
    <Pressable
      testID={`home_banner_${preLabel ? `${preLabel}_` : ''}${index}`}
      accessible={props.accessible ?? true}
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={press}
    >
      <Picture
        source={BannerFileName?.[language] && `${config.staticBanner}${BannerFileName[language]}`}
        contentFit="cover"
        style={[style, { width, height }]}
      />
    </Pressable>
  );
}
