import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { openNamedScene } from '../../navigations/navigation';
import type { SceneKey } from '../../navigations/sceneTable';
import { useScene } from '../../navigations/useScene';
import { visitorFirst } from '../../navigations/visitorFirst';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';

interface Target {
  scene: SceneKey;
  /** The one parameter that is passed on. */
  parameter: string;
  membersOnly?: boolean;
}

/** Where each link scene leads. */
const targets: Record<string, Target> = {
  utdSummaryLink: { scene: 'utdSummary', parameter: 'sId' },
  ActivityLink: { scene: 'feedItemDetail', parameter: 'FeedItemId' },
  GuideLink: { scene: 'guideDetail', parameter: 'GuideId' },
  CourseLink: { scene: 'courseDetail', parameter: 'cId' },
  ProfileLink: { scene: 'friendDetail', parameter: 'id' },
  OpportunityLink: { scene: 'opportunityDetail', parameter: 'oId' },
  MedWordLink: { scene: 'medWordDetail', parameter: 'mId' },
  ConferenceLink: { scene: 'conferenceDetail', parameter: 'kqvId' },
  CareChatLink: { scene: 'patientChatRoom', parameter: 'data', membersOnly: true },
  GroupLink: { scene: 'groupDetail', parameter: 'gId' },
  AuthenticationLink: { scene: 'authentication', parameter: 'id', membersOnly: true },
  PointCenterLink: { scene: 'pointCenter', parameter: 'id', membersOnly: true },
};

interface Props extends Record<string, unknown> {
  routeName: string;
}

/** An empty page that sends an incoming link on to its scene, by way of the sign-in where it is needed. */
export default function AndroidPreLinkPage({ routeName, ...link }: Props) {
  const dispatch = useDispatch();
  const { replace } = useScene();
  const { token, isVisitor } = useStore<RootState>().getState().auth;

  useEffect(() => {
    const { scene, parameter, membersOnly } = targets[routeName];
    const params = { [parameter]: link[parameter] ?? '' };
    // Left below the sign-in, this page would be where the member comes back to.
    if (membersOnly && (!token || isVisitor)) replace('initLogin');
    else if (token) replace(scene, params as never);
    else dispatch(visitorFirst(() => openNamedScene(scene, params)));
    // oxlint-disable-next-line react/exhaustive-deps -- the page decides once, whatever happens to the member later
  }, []);

  return <View style={styles.page} />;
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
