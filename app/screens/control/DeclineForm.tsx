import { View } from 'react-native';
import { StaticTextInput } from '../../components/Comment/StaticTextInput';
import { EditorPage } from '../../components/Form/EditorPage';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { ListFooterComponent } from '../../components/List/ListFooterComponent';
import { LoadingView } from '../../components/LoadingView';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { ReportRow } from '../../components/Report/ReportRow';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { NamedOption } from '../../state/lookups/actions';
import { createStyles } from '../../theme/styleSheet';
import { inEitherLanguage } from '../../utils/dataFetch';
import { showRootToast } from '../../utils/rootToast';

/** The one reason that asks for a note. */
const OTHER = 'Other';
const LONGEST_NOTE = 1000;

interface Props {
  /** What was written is kept under it. */
  formKey: string;
  loadReasons: () => Promise<NamedOption[] | null>;
  decline: (reason: NamedOption, note: string) => Promise<void>;
}

/** Why an application, or the answer to it, is declined. */
export function DeclineForm({ formKey, loadReasons, decline }: Props) {
  useTheme();
  const language = useLanguage();
  const { data, loading, run } = useApiRequest(loadReasons);
  const { values, change, ...form } = useKeptForm(formKey, { reason: '', note: '' });
  const isOther = values.reason === OTHER;
  const chosen = data?.find(({ Name }) => Name === values.reason);

  const save = async () => {
    if (!chosen) return false;
    await decline(chosen, isOther ? values.note : '');
    showRootToast(strings('common.sended'));
    return true;
  };
  return (
    <EditorPage
      {...form}
      title={strings('common.reason')}
      saveText={strings('common.submit')}
      canSave={Boolean(chosen)}
      save={save}
    >
      {data?.map((reason) => (
        <ReportRow
          key={reason.Name}
          data={{ isChecked: reason === chosen }}
          rightText={inEitherLanguage(reason.DisplayText, language)}
          onPress={() => change({ reason: reason.Name })}
        />
      ))}
      {!data && (loading ? <LoadingView /> : <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={run} />)}
      {data && isOther && (
        <View style={styles.note}>
          <StaticTextInput
            isShowInput
            isEditAble
            MAX_TEXT_LENGTH={LONGEST_NOTE}
            postText={values.note}
            placeholder={strings('control.decline_placeholder')}
            onChangeText={(note) => change({ note })}
          />
        </View>
      )}
    </EditorPage>
  );
}

const styles = createStyles({ note: { marginTop: 12 } });
