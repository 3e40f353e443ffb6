/*
 * Loads one plan into the store and shows it as a header above a tab for its content and, unless
 * hidden, a tab for its patients. The plan's key links the request to the stored detail. Until a
 * template is there, the page shows either a loading view or a retry. Both tabs receive the same
 * data object, made anew on each render from the template and the current language and theme.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { FollowUpPlanHeader } from './FollowUpPlanHeader';
import { FollowUpPlanInfo } from './FollowUpPlanInfo';
import { FollowUpPlanPatientList } from './FollowUpPlanPatientList';
import { type TabPageProps, TabViewNavbar } from '../../../components/ScrollableTabView/TabViewNavbar';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { analytics } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { getTemplateById } from '../../../state/patientCare/actions';
import type { FollowUpPlanTemplate } from '../../../state/patientCare/followUpPlan';
import { planKey } from '../../../state/patientCare/patientHandlers';
import type { FollowUpPlanDetailParams } from '../../../state/patientCare/sceneParams';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useReconnected } from '../../../utils/useReconnected';

/**
 * What both tabs are given; each takes from it only what it needs.
 */
interface PlanPage {
  template: FollowUpPlanTemplate;
  tId: string;
  language: Language;
  isDark: boolean;
}

/**
 * Defined outside the screen so that the component keeps its identity. One created during a render
 * would be a new type each time, and its tab would be mounted again and lose its state.
 */
const Content = ({ data: { template, language, isDark } }: TabPageProps<PlanPage>) => (
  <FollowUpPlanInfo plantItemsByDays={template.PlantItemsByDays} language={language} isDark={isDark} />
);
const Patients = ({ data: { tId, language } }: TabPageProps<PlanPage>) => (
  <FollowUpPlanPatientList tId={tId} language={language} />
);

/** A follow-up plan: what it sends and when, and who is on it. */
export default function FollowUpPlanDetail(params: FollowUpPlanDetailParams) {
  const theme = useTheme();
  const isDark = checkIsDark(theme);
  const language = useLanguage();
  const dispatch = useDispatch();
  const { tId, planId, isFromCareChat, hiddenPatientTab } = params;
  // With no key the lookup uses '' so that the selector always has a string to work with.
  const key = planKey({ tId, planId }) ?? '';
  const detail = useSelector(({ patientCare }: RootState) => patientCare.followUpPlanDetail[key]);
  const template = detail?.template;

  // Serves the opening, a regained connection and the retry button alike.
  const load = () => void dispatch(getTemplateById({ tId, planId }));
  useBeforePaint(load, `${key} ${Boolean(isFromCareChat)}`);
  // Loads only what is still missing; a plan already on display is left as it is.
  useReconnected(() => {
    if (!template) load();
  });

  // No detail yet, or one that is loading, shows the loading view. A detail that has stopped
  // loading without a template counts as failed and offers the retry. Once there is a template it
  // stays in view, even while it is loaded again.
  const content = () => {
    if (!template) {
      return detail && !detail.isLoading ? (
        <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={load} />
      ) : (
        <LoadingView />
      );
    }
    // The patient list needs a template's id. When the page was opened with only a planId, the id
    // comes from the loaded template.
    const data: PlanPage = { template, tId: tId ?? template.kqvId, language, isDark };
    const patients = { key: 'patients', title: '患者情况', testID: 'plan_tab_patients', component: Patients, data };
    return (
      <>
        <FollowUpPlanHeader data={template} language={language} isFromCareChat={isFromCareChat} theme={theme} />
        <TabViewNavbar
          hiddenCommonNav
          locked
          types={[
            { key: 'content', title: '随访内容', testID: 'plan_tab_content', component: Content, data },
            ...(hiddenPatientTab ? [] : [patients]),
          ]}
          onTabChange={(page) => {
            // Pages count from 0, so 1 is the patients tab, which exists only if hiddenPatientTab
            // isn't set.
            if (page === 1) analytics.onEvent('num_fPlan_patient_detail');
          }}
        />
      </>
    );
  };
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('common.details')} showShadowStyle={false} />
      {content()}
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
