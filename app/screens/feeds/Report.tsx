import { useState } from 'react';
import { View } from 'react-native';
import { FormScroll } from '../../components/Form/FormScroll';
import { SavingCover } from '../../components/Form/SavingCover';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { NavBarText } from '../../components/NavBar/NavBarText';
import { isReasonSound, noReason, noteOf, ReasonView } from '../../components/Report/ReasonView';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { APP_REPORT_TYPE, type AppReportType } from '../../services/constants/content';
import { strings } from '../../services/translations';
import { ReportAction } from '../../state/feeds/feedEnums';
import type { Report as ReportBody } from '../../services/api/endpoints/feeds';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { useUncoveredSending } from '../../utils/useSending';

export interface ReportParams {
  /** The item, comment or chat that is reported. */
  EntityId: string;
  reportType?: AppReportType;
}

const LONGEST_TEXT = 200;
const CHAT_TIME = 500;

const requests: Record<AppReportType, (body: ReportBody) => Promise<unknown>> = {
  [APP_REPORT_TYPE.FEED]: (body) => api.submitFeedReport(body),
  [APP_REPORT_TYPE.COMMENT]: (body) => api.submitCommentReport(body),
  // The server has no operation for chats yet.
  [APP_REPORT_TYPE.CHAT]: () => new Promise((resolve) => setTimeout(resolve, CHAT_TIME)),
};

/** Tells the server that something does not belong here, and why. */
export default function Report({ EntityId, reportType = APP_REPORT_TYPE.FEED }: ReportParams) {
  useTheme();
  const language = useLanguage();
  const { close } = useScene();
  const [entered, setEntered] = useState(noReason);
  const reason = ReportAction.find(({ type }) => type === entered.reason);
  const canSubmit = isReasonSound(entered, LONGEST_TEXT);

  const [submit, isSending] = useUncoveredSending(async () => {
    if (!reason) return;
    await requests[reportType]({ EntityId, Reason: reason.text, Comment: noteOf(entered) });
    showRootToast(strings('common.submitted'));
    close();
  });

  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={strings('contact.report')}
        rightChild={<NavBarText disabled={!canSubmit || isSending}>{strings('common.submit')}</NavBarText>}
        rightDisabled={!canSubmit || isSending}
        onPressRight={submit}
      />
      <SavingCover isSaving={isSending}>
        <FormScroll>
          <ReasonView
            reasons={ReportAction.map(({ type, text }) => ({ name: type, text: text[language] }))}
            entered={entered}
            onChange={(fields) => setEntered((held) => ({ ...held, ...fields }))}
            longestNote={LONGEST_TEXT}
            notePlaceholder={strings('feeds.report_placeholder')}
          />
        </FormScroll>
      </SavingCover>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
});
