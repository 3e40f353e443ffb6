/*
 * Lists survey templates under a bar of tags, where a doctor can open one or send it at once. The
 * screen loads the tags and makes the send function; the wrapped list receives both the function
 * and the chat and passes them on to its rows. The `relatedId` that reaches the list narrows its
 * request, and opening a row leads to the detail scene with the same chat.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { type RelatedTagPageProps, withRelatedTagBar } from '../../components/ArticleList/withRelatedTagBar';
import { GlobalSearchEmpty } from '../../components/Empty/GlobalSearchEmpty';
import { CommonList } from '../../components/List/CommonList';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useSendSurvey } from '../../components/PatientCare/useSendSurvey';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { EVENT_DIALOG_DATA } from '../../services/constants/analyticsLabels';
import { FEATURED } from '../../services/constants/featured';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SurveyTemplate } from '../../state/chronicPain/surveyRecords';
import type { AboveChat } from '../../state/patientCare/sceneParams';
import { createStyles } from '../../theme/styleSheet';

const PAGE_SIZE = 20;

interface RowProps extends AboveChat {
  template: SurveyTemplate;
  onSend: (template: SurveyTemplate) => void;
}

/**
 * `memo` skips a row as long as `template`, `chat` and `onSend` are the same references, so a new
 * chat object renders the rows again. Updates from the hooks called inside still get through.
 */
const TemplateRow = memo(function TemplateRow({ template, chat, onSend }: RowProps) {
  useTheme();
  // The title in the current language serves three purposes: the text of the row, the label of its
  // send button and the title handed to the detail scene.
  const title = inEitherLanguage(template.Title, useLanguage());
  return (
    <View style={styles.row}>
      <PressableOpacity
        testID={`survey_template_${template.kqvId}`}
        style={styles.open}
        onPress={() => openScene('surveyDetail', { title, tId: template.kqvId, chat })}
      >
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      </PressableOpacity>
      <PressableOpacity
        testID={`survey_send_${template.kqvId}`}
        accessibilityLabel={`${strings('patient.send')}: ${title}`}
        style={styles.send}
        onPress={() => onSend(template)}
      >
        <Text style={styles.sendText}>{strings('patient.send')}</Text>
      </PressableOpacity>
    </View>
  );
});

interface ListProps extends RelatedTagPageProps, AboveChat {
  onSend: (template: SurveyTemplate) => void;
}

/**
 * `tId` carries the `relatedId` here, whereas in the scene opened by a row it is the `kqvId` of a
 * template.
 */
const SurveyList = ({ relatedId, chat, onSend }: ListProps) => (
  <CommonList<SurveyTemplate>
    testID="survey_templates"
    requestFunc={api.getSurveyTemplates}
    requestParams={{ tId: relatedId, pageSize: PAGE_SIZE }}
    dataKey="Templates"
    keyExtractor={({ kqvId }) => kqvId}
    renderItem={({ item }) => <TemplateRow template={item} chat={chat} onSend={onSend} />}
    ListEmptyComponent={<GlobalSearchEmpty />}
  />
);

/**
 * Wrapped once at module level. Wrapping during a render would make a new component type each
 * time, and React would unmount the list and lose its state.
 */
const TaggedLists = withRelatedTagBar(SurveyList);

/** The surveys and scales that a doctor can send to patients. `actionHandler` is called once one is sent into a chat. */
export default function SurveyTemplateList({ chat, actionHandler }: AboveChat & { actionHandler?: () => void }) {
  useTheme();
  useLanguage();
  // `actionHandler` belongs to the send buttons of this list only. The detail scene makes its own
  // send function and is not given the handler.
  const send = useSendSurvey(chat, EVENT_DIALOG_DATA.Page.surveyTemplateList, actionHandler);
  const tags = useApiRequest(() => api.getEventsBySpotCode({ code: FEATURED.SurveyTemplateTab }));
  // `loading` is passed beside the tags, so that missing tags during the request can be told from
  // a finished request without any.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('chat.forms')} />
      <TaggedLists
        fromSpot
        relatedTags={tags.data ?? undefined}
        loading={tags.loading}
        analyticsEvent="tap_survey_temp_list_tag"
        chat={chat}
        onSend={send}
      />
    </View>
  );
}

/**
 * Both pressable parts are at least 60 high like the row itself, so a tap counts over its full
 * height. `open` takes the width that the send button leaves.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingLeft: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  open: { flex: 1, justifyContent: 'center', minHeight: 60, paddingVertical: 10 },
  title: { fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  send: { justifyContent: 'center', minHeight: 60, paddingHorizontal: 16 },
  sendText: { fontSize: 14, lineHeight: 20, color: '$themeColor' },
});
