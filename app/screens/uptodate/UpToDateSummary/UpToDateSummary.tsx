/*
 * Loads a summary and the figures of its day, and shows them on a card that can be saved or shared
 * as a picture. The two requests run side by side; `hasFigures` decides whether the second one may
 * be shown at all. `content` then chooses between loading, an empty page and the card, and the
 * buttons reach the card through its `ref`.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Empty } from '../../../components/Empty/Empty';
import { EventDetailBottomBtn } from '../../../components/Events/EventDetailBottomBtn';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { share } from '../../../components/ShareAction/ShareAction';
import type { ShotViewHandle } from '../../../components/ShotViewWrapper';
import { readDay } from '../../../components/Learn/useLearningOf';
import { useTheme } from '../../../context/ThemeManager';
import { withNoInternet } from '../../../hoc/withNoInternet';
import { api } from '../../../services/api';
import type { Language } from '../../../services/constants/locale';
import { SHARE_TYPE } from '../../../services/constants/share';
import { getLanguage, strings } from '../../../services/translations';
import type { RootState } from '../../../state/rootReducer';
import { shareSocial } from '../../../state/uptodate/actions';
import { createStyles } from '../../../theme/styleSheet';
import { showRootToast } from '../../../utils/rootToast';
import { useUncoveredSending } from '../../../utils/useSending';
import { SummaryDetailCard } from './SummaryDetailCard';

interface Params {
  sId: string;
  /** When the member was told of the summary, which is about the day before. Chats and links do not say. */
  ts?: string | number;
  isModal?: boolean;
}

async function loadDetail(sId: string) {
  try {
    return await api.getSummaryById({ sId });
  } catch (error) {
    // The toast tells the member; throwing again lets `useApiRequest` see the failure instead of a
    // result of `undefined`.
    showRootToast(strings('message.load_page_error'), true);
    throw error;
  }
}

/** How far a member came on a day of learning, and whom they have overtaken. */
function UpToDateSummary({ sId, ts }: Params) {
  useTheme();
  const dispatch = useDispatch();
  const [language] = useState(() => getLanguage() as Language);
  const userId = useSelector(({ users }: RootState) => users.userId);
  const { data: detail, loading } = useApiRequest(() => loadDetail(sId), sId, { isQuiet: true });
  // Asked for before the owner is known, so that the figures need not wait for the summary; they
  // may go unused.
  const day = useApiRequest(() => readDay({ ts }), sId);
  /** The server tells the signed-in member's figures alone: none may stand under a colleague's name, or for another day. */
  const hasFigures = ts !== undefined && detail?.UserId === userId;
  const card = useRef<ShotViewHandle>(null);

  const [saveLocal] = useUncoveredSending(async () => card.current?.saveLocal());
  const [shareImg] = useUncoveredSending(async () => {
    // A missing card and a failed capture both give `undefined`, and then nothing is shared.
    const data = await card.current?.shotRef.capture().catch(() => undefined);
    if (!data) return;
    void share(
      { shareType: SHARE_TYPE.Summary, data, kqvId: sId },
      {
        isSelf: true,
        shareType: SHARE_TYPE.Summary,
        canSendToHalvoraFriend: false,
        shareSocial: (report) => dispatch(shareSocial({ ...report, SummaryId: sId })),
      },
    );
  });

  const content = () => {
    // Figures are waited for only if they will be shown, and figures already held stay while they
    // load again.
    if (loading || (hasFigures && !day.data && day.loading)) return <LoadingView />;
    if (!detail) return <Empty />;
    // If the figures were due but failed, the card is shown without the buttons, so no incomplete
    // picture is kept. Figures left out on purpose do not hinder saving: without `ts` the card is
    // complete as it is.
    return (
      <>
        <ScrollView contentContainerStyle={styles.content}>
          <SummaryDetailCard ref={card} detail={detail} day={hasFigures ? day : undefined} language={language} />
        </ScrollView>
        {(!hasFigures || day.data) && (
          <EventDetailBottomBtn saveLocal={() => void saveLocal()} shareImg={() => void shareImg()} />
        )}
      </>
    );
  };
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('common.details')} />
      {content()}
    </View>
  );
}

export default withNoInternet(UpToDateSummary);

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { padding: 20 },
});
