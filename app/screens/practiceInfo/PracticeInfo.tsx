import { ScrollView, Text } from 'react-native';
import { useDispatch } from 'react-redux';
import { mayReplace } from '../../components/ConfirmDialog/mayReplace';
import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { serverTime } from '../../services/api/http';
import { strings, type TextKey } from '../../services/translations';
import { getPracticeInfo, updateMyPracticeInfo } from '../../state/chronicPain/actions';
import type { PracticeInfo as Practice, PracticeText } from '../../state/chronicPain/practiceInfo';
import { ask } from '../../state/requests';
import { createStyles } from '../../theme/styleSheet';
import { openHalvoraContact } from '../../utils/halvoraContact';
import { PatientServicesDec } from './PatientServicesDec';
import { PracticeInfoHeader } from './PracticeInfoHeader';
import { PracticeInfoItem } from './PracticeInfoItem';
import { usePractice } from './usePractice';

/** 30 days after a text was changed it may be changed again. */
const REST = 30 * 86_400_000;

const texts: { field: PracticeText; title: TextKey; maxLength: number }[] = [
  { field: 'Profile', title: 'patient.doctor_profile', maxLength: 1500 },
  { field: 'Expertise', title: 'patient.expertise', maxLength: 300 },
  { field: 'Message', title: 'patient.doctor_message', maxLength: 100 },
];

/** What patients see of the doctor's practice. */
export default function PracticeInfo() {
  const language = useLanguage();
  const dispatch = useDispatch();
  const { open } = useScene();

  const saveText = (shown: Practice, field: PracticeText) => async (text: string) => {
    const newest = await api.getPracticeInfo();
    if (!(await mayReplace(newest?.[field]?.[language], shown[field]?.[language], text))) {
      dispatch(getPracticeInfo());
      return 'dropped';
    }
    const update = { PracticeInfoId: shown.kqvId, LastModifiedField: field, [field]: { [language]: text } };
    return ask(dispatch, updateMyPracticeInfo(update));
  };
  return (
    <LoadedPage
      title={strings('patient.settings')}
      request={usePractice()}
      renderPage={(practice) => (
        <ScrollView contentContainerStyle={styles.page}>
          <PracticeInfoHeader practice={practice} language={language} />
          {texts.map(({ field, title, maxLength }) => (
            <PracticeInfoItem
              key={field}
              title={strings(title)}
              content={practice[field]?.[language] ?? ''}
              maxLength={maxLength}
              editType={field}
              canEdit={serverTime() - (practice.LastModifiedDate?.[field] ?? 0) >= REST}
              onUpdateMyPracticeInfo={saveText(practice, field)}
            />
          ))}
          <PatientServicesDec practice={practice} />
          <Text style={styles.note}>
            {strings('patient.remarks')}
            <Text
              accessibilityRole="link"
              style={styles.link}
              onPress={() => void openHalvoraContact(open, language, { Page: '服务设置' })}
            >
              {strings('patient.contact_service')}
            </Text>
          </Text>
        </ScrollView>
      )}
    />
  );
}

const styles = createStyles({
  page: { paddingBottom: 48 },
  note: { marginTop: 16, marginHorizontal: 20, fontSize: 13, lineHeight: 20, color: '$grayDarkFont3' },
  link: { textDecorationLine: 'underline', color: '$themeColor' },
});
