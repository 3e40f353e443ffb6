import { Text } from 'react-native';
import { useDispatch } from 'react-redux';
import { ThemeSwitch } from '../../components/button/ThemeSwitch';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { EditorPage } from '../../components/Form/EditorPage';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { Arrow } from '../../components/PracticeInfo/Arrow';
import { InputAndUnit } from '../../components/PracticeInfo/InputAndUnit';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { getPracticeInfo, updateMyPracticeInfo } from '../../state/chronicPain/actions';
import type { PracticeInfo } from '../../state/chronicPain/practiceInfo';
import { ask } from '../../state/requests';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { ServiceSettingModule } from './ServiceSettingModule';
import { couponFields, problemsOf, servicesOf, type ServiceValues, toSave } from './serviceRules';
import { usePractice } from './usePractice';
import { hoursTitle, scheduleText } from './workHours';

/** What the doctor offers to patients, and at which price. */
export default function ServiceSetting() {
  const request = usePractice();
  if (request.data) return <Services practice={request.data} />;
  return <LoadedPage title={strings('patient.settings')} request={request} renderPage={() => null} />;
}

type Switches = 'InquiryEnabled' | 'PhoneInquiryEnabled';

function Services({ practice }: { practice: PracticeInfo }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { values, changes, change, over, ...form } = useKeptForm('practice.services', servicesOf(practice));
  const { kqvId: PracticeInfoId, CheckInEnabled, ScheduleTimes } = practice;
  const coupons = couponFields(values, CheckInEnabled);
  const problems = problemsOf(values, CheckInEnabled);
  const tellProblem = (judged: typeof problems) => {
    const problem = Object.values(judged).find(Boolean);
    showRootToast(problem, true);
    return Boolean(problem);
  };

  const askBeforeSave = (save: () => void) => {
    if (tellProblem(problems)) return;
    ShowConfirmDialog.show({
      title: strings('common.alert'),
      message: strings('chronicPain.save_alert'),
      onRightPress: save,
    });
  };
  const save = async () => {
    // Another phone may have changed the price that goes with this one.
    if (tellProblem(problemsOf(await over(api.getPracticeInfo(), servicesOf), CheckInEnabled))) {
      dispatch(getPracticeInfo());
      return 'failed';
    }
    const outcome = await ask(dispatch, updateMyPracticeInfo({ PracticeInfoId, ...toSave(changes) }));
    if (outcome === 'done') showRootToast(strings('common.modify_successfully'));
    return outcome;
  };

  const switchRow = (field: Switches) => ({
    label: strings('chronicPain.enable_service'),
    renderControl: (name: string) => (
      <ThemeSwitch
        testID={field}
        accessibilityLabel={name}
        value={values[field]}
        onValueChange={(isOn) => change({ [field]: isOn })}
      />
    ),
  });
  const numberRow = (
    field: Exclude<keyof ServiceValues, Switches>,
    texts: { label: string; desc: string; unit: string },
    enabled: boolean,
  ) => ({
    label: texts.label,
    desc: texts.desc,
    disabled: !enabled,
    renderControl: (name: string) => (
      <InputAndUnit
        testID={field}
        accessibilityLabel={name}
        unit={texts.unit}
        editable={enabled}
        value={values[field]}
        problem={problems[field]}
        onChangeText={(typed) => change({ [field]: typed })}
      />
    ),
  });
  const price = {
    label: strings('chronicPain.set_price'),
    desc: strings('chronicPain.price_range'),
    unit: strings('chronicPain.yuan'),
  };

  return (
    <EditorPage {...form} title={strings('patient.settings')} askBeforeSave={askBeforeSave} save={save}>
      <ServiceSettingModule
        title={strings('chronicPain.consultation_setting')}
        rows={[switchRow('InquiryEnabled'), numberRow('InquiryRate', price, values.InquiryEnabled)]}
      />
      <ServiceSettingModule
        title={strings('chronicPain.phone_consultation_setting')}
        rows={[
          switchRow('PhoneInquiryEnabled'),
          numberRow('PhoneInquiryRate', price, values.PhoneInquiryEnabled),
          {
            label: hoursTitle(),
            desc: ScheduleTimes?.length ? scheduleText(ScheduleTimes, language) : strings('chronicPain.work_desc'),
            disabled: !values.PhoneInquiryEnabled,
            renderControl: () => (
              <Arrow
                testID="work_hours"
                accessibilityLabel={strings('chronicPain.set_work_time')}
                enable={values.PhoneInquiryEnabled}
                onPress={() => openScene('workTimeSetting')}
              />
            ),
          },
        ]}
      />
      <ServiceSettingModule
        title={strings('chronicPain.sign_up_setting')}
        rows={[
          numberRow(
            'CouponNumber',
            {
              label: strings('chronicPain.free_con_coupon'),
              desc: strings('chronicPain.up_to'),
              unit: strings('chronicPain.zhang'),
            },
            coupons.hasNumber,
          ),
          numberRow(
            'CouponValue',
            {
              label: strings('chronicPain.discounted_price'),
              desc: strings('chronicPain.less_than_price'),
              unit: strings('chronicPain.yuan'),
            },
            coupons.hasValue,
          ),
        ]}
      />
      <Text style={styles.tip}>{strings('chronicPain.first_sign_up')}</Text>
    </EditorPage>
  );
}

const styles = createStyles({
  tip: { margin: 20, fontSize: 12, lineHeight: 18, color: '$grayDarkFont3' },
});
