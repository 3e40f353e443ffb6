import { APP_MODAL_TYPES } from '../../services/constants/popups';
import type { PendingSummary } from '../../state/uptodate/learningRecords';
import { GuidePop, type GuidePopProps } from '../Guide/GuidePop';
import { showPopUp } from '../Overlay/showPopUp';
import { PopContent } from './PopContent';

/** Tells the member of a day's learning, and offers its page. */
export const showSummaryPop = (
  summary: PendingSummary,
  callbacks: Pick<GuidePopProps, 'handleClose' | 'setUptodatePopClosed'> = {},
) =>
  showPopUp(GuidePop, {
    ...callbacks,
    type: APP_MODAL_TYPES.SUMMARY,
    content: <PopContent {...summary} />,
    sId: summary.kqvId,
  });
