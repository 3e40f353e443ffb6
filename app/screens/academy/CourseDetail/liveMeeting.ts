import { useEffect, useState } from 'react';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { meetingKit } from '../../../platform/meetingKit';
import { MEETINGID_REG } from '../../../services/constants/patterns';
import { strings } from '../../../services/translations';
import { showRootToast } from '../../../utils/rootToast';

type MeetingNumber = string | number;

/** Prepares the meeting kit, and returns whether that worked. */
export async function initializeZoomSDK(meetingNumber: MeetingNumber) {
  try {
    await meetingKit?.prepare(meetingNumber);
    return Boolean(meetingKit);
  } catch {
    return false;
  }
}

/** Enters a meeting, and tells the member when that is not possible. */
export async function joinZoomMeeting(meetingNumber: MeetingNumber, displayName: string) {
  const refuse = (reason: string) => showRootToast(reason, true);
  if (!meetingKit) return refuse(strings('academy.live_init_error'));
  if (!MEETINGID_REG.test(String(meetingNumber))) return refuse(strings('academy.join_meeting_valid_error'));
  await meetingKit.join(displayName, meetingNumber).catch(() => refuse(strings('academy.join_meeting_field')));
}

export const showLiveNotStart = (message: string) =>
  ShowConfirmDialog.show({ title: strings('common.alert'), message, oneBtn: true });

type Readiness = 'preparing' | 'ready' | 'failed';

/** Prepares the kit as soon as the meeting can be entered. Without a meeting number there is nothing to prepare. */
export function useMeetingKit(meetingNumber: MeetingNumber | undefined, isOpen: boolean): Readiness {
  const [outcome, setOutcome] = useState<{ of: MeetingNumber; readiness: Readiness }>();
  const wanted = isOpen ? meetingNumber : undefined;
  useEffect(() => {
    if (!wanted) return;
    let isCurrent = true;
    void initializeZoomSDK(wanted).then((isReady) => {
      if (!isCurrent) return;
      setOutcome({ of: wanted, readiness: isReady ? 'ready' : 'failed' });
      if (!isReady) showRootToast(strings('academy.live_init_error'), true);
    });
    return () => {
      isCurrent = false;
    };
  }, [wanted]);
  if (!wanted) return 'ready';
  return outcome?.of === wanted ? outcome.readiness : 'preparing';
}
