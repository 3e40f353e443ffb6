/*
 * Lists the packages recommended for one patient and lets each card send its package to the chat
 * below. `CommonList` fetches the rows with `pId` and takes them from the `Templates` field of the
 * reply. A press on a card passes the template's id and its title, in the language of the screen,
 * to the sender for the current session.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { CommonList } from '../../components/List/CommonList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { ManagementPlanCard } from '../../components/PatientCare/ManagementPlanCard';
import { useSendPackage } from '../../components/PatientCare/useSendPackage';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { EVENT_DIALOG_DATA } from '../../services/constants/analyticsLabels';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { ManagementPlanTemplate } from '../../state/patientCare/patientRecords';
import type { AboveChat } from '../../state/patientCare/sceneParams';
import { createStyles } from '../../theme/styleSheet';
import { useNewest } from '../../utils/useNewest';

/**
 * Kept outside the component so that the list gets the same function on each render.
 */
const keyOf = ({ TemplateId }: ManagementPlanTemplate) => TemplateId;

/** The packages that are recommended for the patient of the chat below. */
export default function ManagementPlanList({ pId, chat }: AboveChat & { pId: string }) {
  useTheme();
  const language = useLanguage();
  // `chat` may be absent; the session id is then undefined, and both the sender and the cards
  // receive it that way.
  const currentSessionId = chat?.SessionId;
  const send = useSendPackage(currentSessionId, EVENT_DIALOG_DATA.Page.managementPlanList, '列表');
  // The cards reach the sender through this holder and read `current` at the moment of the press.
  // `renderItem` therefore needn't list `send` among its dependencies.
  const newest = useNewest(send);

  // The function changes only with the language or the session, so other renders hand the list the
  // same `renderItem`. A new value that the card uses has to join the dependencies, or the rows
  // would keep the old one.
  const renderItem = useCallback(
    ({ item }: { item: ManagementPlanTemplate }) => (
      <ManagementPlanCard
        data={item}
        language={language}
        isShowSend
        currentSessionId={currentSessionId}
        onSendPlanMsg={({ TemplateId, Title }) => newest.current(TemplateId, inEitherLanguage(Title, language))}
        containerStyle={styles.card}
      />
    ),
    [language, currentSessionId, newest],
  );
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('academy.all')} />
      <CommonList<ManagementPlanTemplate>
        requestFunc={api.getDoctorRecommendedManagementTemplates}
        requestParams={{ pId }}
        dataKey="Templates"
        keyExtractor={keyOf}
        renderItem={renderItem}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  card: { marginTop: 12, marginHorizontal: 16 },
});
