import { type ComponentType, useState } from 'react';
import { useApiRequest } from '../components/LoadedPage/useApiRequest';
import { api } from '../services/api';
import type { FeaturedSpot } from '../services/constants/featured';
import type { SpotEvent } from '../state/feeds/spotEvent';
import { useBeforePaint } from '../utils/useBeforePaint';

export interface ImageBannerProps {
  data: readonly SpotEvent[];
  loading: boolean;
}

/**
 * Gives a component the banners of one place in the application. They are read when it is first shown, and again
 * whenever `refreshTime` changes; those held stay until then.
 */
export const withImageBanner = <Props extends ImageBannerProps>(
  Banners: ComponentType<Props>,
  code: FeaturedSpot,
  take: number,
) =>
  function WithImageBanner({ refreshTime, ...props }: Omit<Props, keyof ImageBannerProps> & { refreshTime?: number }) {
    const { data, loading, run } = useApiRequest(() => api.getEventsBySpotCode({ code, take }));
    const [firstTime] = useState(refreshTime);
    useBeforePaint(() => {
      if (refreshTime !== firstTime) void run();
    }, refreshTime);
    return <Banners {...(props as unknown as Props)} data={data ?? []} loading={loading} />;
  };
