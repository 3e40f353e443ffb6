import type { SpotEvent } from '../../app/state/feeds/spotEvent';
import { banner, type Route } from './spotEntries';

const top = banner('OpportunityBanner');
const partner = banner('OpportunityGrid');
const opportunity = (oId: string): Route => ['opportunityDetail', { oId }];
const group = (gId: string): Route => ['groupDetail', { gId }];

/** What editors placed on the front page of the opportunities. */
export const opportunitySpots: Record<string, SpotEvent[]> = {
  OpportunityBanner: [
    top(
      'fellowship-harbour',
      opportunity('opportunity-observership'),
      ['Four weeks by the harbour', '港口边的四周'],
      ['Observerships in pain medicine', '疼痛医学临床观摩'],
    ),
    top(
      'team-spring',
      opportunity('opportunity-spring-meeting'),
      ['One day, forty hospitals', '一天，四十家医院'],
      ['The spring meeting of the pain network', '疼痛协作网春季会议'],
    ),
  ],
  OpportunityGrid: [
    partner('campus-alder', group('alder-point'), ['Alder Point', '桤木角'], ['Boston', '波士顿']),
    partner('walk-cedar', group('cedar-hollow'), ['Cedar Hollow', '雪松谷'], ['West coast', '西海岸']),
    partner('campus-lakeshore', group('lakeshore'), ['Lakeshore', '湖岸'], ['Research', '科研']),
    partner('ward-haiyun', group('haiyun'), ['Haiyun', '海云'], ['Shanghai', '上海']),
    partner('night-songhe', group('songhe'), ['Songhe', '松鹤'], ['Chengdu', '成都']),
  ],
};
