/*
 * Lists plan templates page by page from the store and, when opened with a chat, sends a chosen
 * one to it. The same query selects the stored list and requests its pages, so what is loaded and
 * what is shown belong together. A tap on send goes from the row to confirm, then through the
 * dialog to send, which returns to the chat room once the message is done.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { LinesPlaceholder } from '../../components/CustomPlaceholder/LinesPlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { FollowUpPlanItem } from '../../components/PatientCare/FollowUpPlanItem';
import { isOfStudy } from '../../components/PatientCare/pickPlanPatients';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { analytics } from '../../services/analytics';
import { EVENT_DIALOG_DATA } from '../../services/constants/analyticsLabels';
import { ROWS_THAT_NEED_NO_END } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { emptyList } from '../../state/pagedList';
import { getTemplates } from '../../state/patientCare/actions';
import type { FollowUpPlanTemplate } from '../../state/patientCare/followUpPlan';
import { templateListKey } from '../../state/patientCare/patientHandlers';
import type { FollowUpPlanParams } from '../../state/patientCare/sceneParams';
import { addFollowUpPlanMessage } from '../../state/patientMessages/actions';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useStaysCurrent } from '../../utils/useReconnected';
import { useSending } from '../../utils/useSending';

const { Type, Page } = EVENT_DIALOG_DATA;
const keyOf = ({ kqvId }: FollowUpPlanTemplate) => kqvId;

/** The library of follow-up plans: from the studio patients are put on one, above a chat one is sent to its patient. */
export default function FollowUpPlan({ pId, planId, isFromCareChat, chat }: FollowUpPlanParams) {
  const isDark = checkIsDark(useTheme());
  const language = useLanguage();
  const dispatch = useDispatch();
  const scene = useScene();
  // Used for both the list's key and the requests. Changing it in only one place would show a
  // different list from the one being loaded.
  const query = { pId, isFromCareChat };
  // Before the first answer there is no entry under this key; the shared emptyList then gives the
  // selector the same object each time, which avoids needless renders.
  const { rows, status } = useSelector(
    ({ patientCare }: RootState) => patientCare.followUpPlanTemplates[templateListKey(query)] ?? emptyList,
  );

  // Starts again from the first row, on opening and on pull to refresh. The request at the list's
  // end leaves skip out instead.
  const load = () => void dispatch(getTemplates({ ...query, skip: 0 }));
  // The key names the list in view: no pId and no isFromCareChat give "-false", the same as an
  // explicit false.
  useBeforePaint(load, `${pId ?? ''}-${Boolean(isFromCareChat)}`);
  // More patients may be on a plan.
  useStaysCurrent(() => void dispatch(getTemplates({ ...query, skip: 0, isNews: true })));

  // Without a chat there is nobody to send to, so nothing happens. An outcome other than 'done'
  // leaves the doctor on this page, free to try again.
  const [send] = useSending(async (followUpPlan: FollowUpPlanTemplate) => {
    if (!chat) return;
    const outcome = await ask(dispatch, addFollowUpPlanMessage({ SessionId: chat.SessionId, followUpPlan }));
    if (outcome === 'done') scene.returnTo('patientChatRoom');
  });
  // Kept stable because renderItem depends on it; a new function on each render would make the
  // rows render again too.
  const confirm = useCallback(
    (template: FollowUpPlanTemplate) => {
      // Recorded when the dialog opens, so it also counts sends that are then cancelled.
      analytics.onWrapperAttrEvent('tap_chat_send_followUpPlan', inEitherLanguage(template.Title, language));
      ShowConfirmDialog.show({
        message: isOfStudy(template) ? strings('patient.confirm_send_fup_rm') : strings('patient.confirm_send_fup'),
        eventData: { Type: Type.FollowUp, Page: Page.followUpPlan },
        onRightPress: () => void send(template),
      });
    },
    [language, send],
  );
  // The dependencies cover all that a row shows besides its item. Leaving out language or isDark
  // would keep rows in the old language or colours.
  const renderItem = useCallback(
    ({ item }: { item: FollowUpPlanTemplate }) => (
      <FollowUpPlanItem
        data={item}
        language={language}
        isFromCareChat={isFromCareChat}
        planId={planId}
        isDark={isDark}
        onSendFollowUpPlanMsg={confirm}
      />
    ),
    [language, isFromCareChat, planId, isDark, confirm],
  );

  // The footer stays hidden up to and including ROWS_THAT_NEED_NO_END rows, so a short list has no
  // end mark.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('chronicPain.follow_up_plan_zh')} />
      <CustomFlatList
        skeleton={<LinesPlaceholder />}
        data={rows}
        status={status}
        keyExtractor={keyOf}
        renderItem={renderItem}
        onRefresh={load}
        onEndReached={() => void dispatch(getTemplates(query))}
        onEndReachedThreshold={0.01}
        hideFooter={rows.length <= ROWS_THAT_NEED_NO_END}
      />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
