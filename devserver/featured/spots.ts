import type { SpotEvent } from '../../app/state/feeds/spotEvent';
import type { BannerTexts } from '../pictures/banners';
import { collection } from '../records';

/** What editors placed in a spot, in the order in which it is shown. */
export const spots = collection<{ events: SpotEvent[] }>('spot');

export const eventsAt = (code: string) => spots.get(code)?.events ?? [];

/** Twice the size, in points, at which the application shows the banners of a spot. */
const SIZES: Record<string, [width: number, height: number]> = {
  HomeBanner172: [686, 112],
  CircleSpot: [600, 172],
  AcademyBanner: [686, 170],
  AcademyBanner2: [686, 170],
  FeaturedContent: [414, 218],
  DoctorHandbook: [700, 170],
  CareReportSpot: [716, 182],
  OpportunityBanner: [640, 396],
  OpportunityGrid: [240, 344],
};
/** The application writes the titles of these itself. */
const WITHOUT_TEXT = 'FeaturedContent';
const USUAL_SIZE = [686, 228] as const;

/** The texts that belong on a banner, in the language of its file. */
export function bannerOf(file: string): { texts: BannerTexts; width: number; height: number } {
  for (const [code, size] of Object.entries(SIZES)) {
    for (const { BannerFileName, Title, Description } of eventsAt(code)) {
      const language = (['en', 'zh'] as const).find((one) => BannerFileName?.[one] === file);
      if (!language) continue;
      const [width, height] = size;
      const title = (code !== WITHOUT_TEXT && Title?.[language]) || '';
      return { texts: { title, description: Description?.[language] }, width, height };
    }
  }
  const [width, height] = USUAL_SIZE;
  return { texts: { title: 'Halvora' }, width, height };
}
