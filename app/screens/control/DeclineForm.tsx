import { EditorPage } from '../../components/Form/EditorPage';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { ListFooterComponent } from '../../components/List/ListFooterComponent';
import { LoadingView } from '../../components/LoadingView';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { isReasonSound, noReason, noteOf, ReasonView } from '../../components/Report/ReasonView';
import { useLanguage } from '../../context/useLanguage';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { NamedOption } from '../../state/lookups/actions';
import { showRootToast } from '../../utils/rootToast';

const LONGEST_NOTE = 1000;

interface Props {
  /** The key under which the typed text is kept. */
  formKey: string;
  loadReasons: () => Promise<NamedOption[] | null>;
  decline: (reason: NamedOption, note: string) => Promise<void>;
}

/** Why an application, or the answer to it, is declined. */
export function DeclineForm({ formKey, loadReasons, decline }: Props) {
  const language = useLanguage();
  const { data, loading, run } = useApiRequest(loadReasons);
  const { values, change, ...form } = useKeptForm(formKey, noReason);
  const chosen = data?.find(({ Name }) => Name === values.reason);

  const save = async () => {
    if (!chosen) return false;
    await decline(chosen, noteOf(values));
    showRootToast(strings('common.sended'));
    return true;
  };
  return (
    <EditorPage
      {...form}
      title={strings('common.reason')}
      saveText={strings('common.submit')}
      canSave={Boolean(chosen) && isReasonSound(values, LONGEST_NOTE)}
      save={save}
    >
      {data ? (
        <ReasonView
          reasons={data.map(({ Name, DisplayText }) => ({ name: Name, text: inEitherLanguage(DisplayText, language) }))}
          entered={values}
          onChange={change}
          longestNote={LONGEST_NOTE}
          notePlaceholder={strings('control.decline_placeholder')}
        />
      ) : loading ? (
        <LoadingView />
      ) : (
        <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={run} />
      )}
    </EditorPage>
  );
}
