import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { hospitalOf } from '../people/colleagueHandlers';
import { eventsAt } from './spots';

const SPOT_TAKE = 20;

export const featuredHandlers: Handlers = {
  getEventsBySpotCode: ({ code, ...paging }) => pageOf(eventsAt(code), paging, SPOT_TAKE),
  getMainFeedEvents({ hgTake }, { account }) {
    const ofHospital = hospitalOf(account) ? eventsAt('HospitalGrid') : [];
    const assistant = account.profile.UserContext?.PermissionsHash?.ZirEzo ? eventsAt('AssistantGrid') : [];
    return { HomeGrid: pageOf([...ofHospital, ...assistant, ...eventsAt('HomeGrid')], { take: hgTake }) };
  },
  getPopupEventByMemberId: () => ({}),
};
