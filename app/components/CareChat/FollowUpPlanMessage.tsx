/*
 * Tells the doctor that the patient is in a follow-up plan and offers to stop it. The message only
 * names the plan; whether it still runs is read from `patientPlan` in the store, which describes
 * one plan at a time. Stopping goes from the link to a confirm dialog, then to the server, and
 * last to the store, whose change makes the notice render again.
 */
import { Text } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { EVENT_DIALOG_DATA } from '../../services/constants/analyticsLabels';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { FOLLOW_UP_STATUS } from '../../state/patientCare/careEnums';
import { updateFollowUpPlan } from '../../state/patientMessages/actions';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';
import type { CardProps } from '../Chat/rowProps';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { TextLink } from '../Pressable/TextLink';
import { Notice } from './Notice';

const { Type, Page } = EVENT_DIALOG_DATA;
/**
 * Typed as `unknown[]` so that `includes` accepts a `Status` of any type without a cast.
 */
const RUNNING: unknown[] = [FOLLOW_UP_STATUS.InProgress, FOLLOW_UP_STATUS.Pending];

/** Asks before it stops the patient's plan. */
function useStopPlan(planId: string) {
  // The store itself is needed here, not a selected value: `getState` is called after the request
  // and must see the state of that moment, not that of the render in which the doctor pressed.
  const { dispatch, getState } = useStore<RootState>();
  // The plan is cleared only once `stopPlan` has resolved. If the request fails, the store is left
  // alone and the link still offers to stop the plan.
  const [stop] = useSending(async () => {
    await api.stopPlan({ PlanId: planId });
    // By now the chat of another patient may be open, whose own plan must stay.
    if (getState().patientMessages.patientPlan?.kqvId === planId) dispatch(updateFollowUpPlan(null));
  });
  // The returned function only opens the dialog. The request starts from the right button, and the
  // left one has no handler here.
  return () =>
    ShowConfirmDialog.show({
      message: strings('patient.stop_follow_up'),
      buttonLeftName: strings('common.cancel'),
      buttonRightName: strings('common.confirm'),
      eventData: { Type: Type.StopFollowUp, Page: Page.chatRoom },
      onRightPress: () => void stop(),
    });
}

/** The patient has joined a follow-up plan, which the doctor can stop while it runs. Its texts are Chinese for everybody. */
export function FollowUpPlanMessage(props: CardProps) {
  const { entityId = '', FollowUpPlanTitle } = props.currentMessage;
  // `undefined` means that the plan has not been read yet, and no link is shown then. `null`
  // counts as known, so the notice says that the plan has ended.
  const isKnown = useSelector(({ patientMessages }: RootState) => patientMessages.patientPlan !== undefined);
  // Both the id and the status must match. If the store holds plan A as pending, the message of A
  // offers to stop it, while an older message of plan B says that it has ended.
  const isRunning = useSelector(
    ({ patientMessages: { patientPlan } }: RootState) =>
      patientPlan?.kqvId === entityId && RUNNING.includes(patientPlan.Status),
  );
  // Called on every render, also for a plan that has ended, because hooks may not depend on a
  // condition. `Notice` gets the function only while the plan runs.
  const stop = useStopPlan(entityId);
  return (
    <Notice
      {...props}
      icon={Images.patientCare.consultation_completed}
      title={strings('chronicPain.follow_up_plan_zh')}
      link={isKnown ? (isRunning ? '停止随访' : '已结束') : undefined}
      linkStyle={isRunning && styles.underlined}
      onPressLink={isRunning ? stop : undefined}
    >
      <Text numberOfLines={2} style={styles.text}>
        该患者已成功加入
        <TextLink
          style={styles.plan}
          onPress={() => openScene('followUpPlanDetail', { planId: entityId, isFromCareChat: true })}
        >
          {inEitherLanguage(FollowUpPlanTitle, props.language)}
        </TextLink>
        。系统将自动帮您发送计划内随访内容。
      </Text>
    </Notice>
  );
}

const styles = createStyles({
  text: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  underlined: { textDecorationLine: 'underline' },
  plan: { color: '$themeColor', textDecorationLine: 'underline' },
});
