import { closingPages } from '../../components/Form/useAskedLeave';
import { leaveQuestions } from '../../components/Overlay/overlay';
import { jumpToScene, openNamedScene, openScene } from '../../navigations/navigation';
import { type EntityKind, openEntity } from '../../navigations/openEntity';
import { RootScenes } from '../../navigations/RootScenes';
import type { SceneRow } from '../../navigations/scene';
import { APP_PAGE } from '../../services/constants/scenes';
import { NeedLoginPathList, SHARE_TYPE } from '../../services/constants/share';
import { isAuthUser, session } from '../../services/session';
import { getQueryStringParameter } from '../../utils/webAddresses';
import { openOrRefresh } from '../initPush/shownScene';

const OWN_SHARE_TIME = 15_000;

type Open = (id: string, parameter: (name: string) => string) => void;

const memberScenes = new Map<string, Open>([
  [SHARE_TYPE.PointCenterLink, () => openScene('pointCenter')],
  [SHARE_TYPE.AuthenticationLink, () => openScene('authentication')],
  [SHARE_TYPE.CareChatLink, (id) => openOrRefresh('patientChatRoom', { data: id })],
]);

const page =
  (kind: EntityKind): Open =>
  (id) =>
    openEntity(kind, id);
/** The reader's way here is told to the server. */
const pageWithSource =
  (kind: EntityKind): Open =>
  (id, parameter) =>
    openEntity(kind, id, { source: parameter('s') });

const feedItem = pageWithSource('FeedItem');
const guide = pageWithSource('Guide');
const friend = page('User');
const opportunity = page('Opportunity');
const course = page('Course');
const conference = page('Meetup');
const medWord = page('MedWord');
const group = page('Group');
const summary: Open = (id) => openScene('utdSummary', { sId: id });

const publicScenes = new Map<string, Open>([
  [SHARE_TYPE.Activity, feedItem],
  [SHARE_TYPE.ActivityLink, feedItem],
  [SHARE_TYPE.Profile, friend],
  [SHARE_TYPE.ProfileLink, friend],
  [SHARE_TYPE.Opportunity, opportunity],
  [SHARE_TYPE.OpportunityLink, opportunity],
  [SHARE_TYPE.Guide, guide],
  [SHARE_TYPE.GuideLink, guide],
  [SHARE_TYPE.Course, course],
  [SHARE_TYPE.CourseLink, course],
  [SHARE_TYPE.Summary, summary],
  [SHARE_TYPE.SummaryLink, summary],
  [SHARE_TYPE.ConferenceDetail, conference],
  [SHARE_TYPE.ConferenceLink, conference],
  [SHARE_TYPE.MedWordDetail, medWord],
  [SHARE_TYPE.MedWordLink, medWord],
  [SHARE_TYPE.GroupDetail, group],
  [SHARE_TYPE.GroupLink, group],
  [SHARE_TYPE.CustomAcademy, (_id, parameter) => openScene('customAcademy', { aId: parameter('aId') })],
  [SHARE_TYPE.ConsultationDetail, (id) => openScene('ConsultationDetailLink', { id })],
]);

/** What stands before the first "/" says nothing: it is empty, or the host piece of a link with our own scheme. */
const piecesOf = (path: string) => path.split('?')[0].split('/').slice(1);

/** Opens what a link names: its first piece is the kind of page, its second the id. `params` holds a query. */
export function openLink(path: string, params = '') {
  const [kind = '', id] = piecesOf(path);
  const parameter = (name: string) => getQueryStringParameter(name, params);

  // Open questions would seem to be about the patient that the link leads to.
  leaveQuestions();
  if (kind === SHARE_TYPE['covid-19']) {
    openScene('customAcademy', { type: 'Coronavirus' });
  } else if (NeedLoginPathList.includes(kind)) {
    if (isAuthUser()) memberScenes.get(kind)?.(id, parameter);
    else openScene('onboard');
  } else {
    // What the application has just shared may come straight back to it.
    const isOwnShare = Math.abs(Date.now() - session.lastShareTime) < OWN_SHARE_TIME;
    if (isOwnShare || id === undefined) return;
    const open = publicScenes.get(kind) ?? (() => closingPages(() => jumpToScene(APP_PAGE.FEEDS)));
    open(id, parameter);
  }
}

const isParameter = (piece: string) => piece.startsWith(':');

/** The scene whose `path` the link matches, with the pieces that the path names. */
export function matchScene(path: string) {
  const pieces = piecesOf(path).filter(Boolean);
  for (const [key, scene] of Object.entries<SceneRow>(RootScenes)) {
    for (const pattern of [scene.path ?? []].flat()) {
      const names = piecesOf(pattern).filter(Boolean);
      if (names.length !== pieces.length || !names.every((name, at) => isParameter(name) || name === pieces[at]))
        continue;
      const named = names.flatMap((name, at) => (isParameter(name) ? [[name.slice(1), pieces[at]]] : []));
      return { key, params: Object.fromEntries(named) as Record<string, string> };
    }
  }
  return undefined;
}

/** Android's way: the link opens a scene of its own, which decides whether the member must sign in first. */
export function openLinkScene(path: string) {
  const match = matchScene(path);
  if (!match) return;
  leaveQuestions();
  openNamedScene(match.key, match.params);
}
