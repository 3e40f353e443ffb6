import { useDispatch } from 'react-redux';
import { ChoicePage } from '../../components/Control/ChoicePage';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { getLanguageList, strings } from '../../services/translations';
import { type AppLanguage, updateLanguage } from '../../state/settings/actions';
import { PageSelectItem } from '../profile/PageSelectItem';

/** Closes at once. The texts change when the server has saved the new language. */
export default function LanguageSettings() {
  const language = useLanguage();
  const dispatch = useDispatch();
  const { close } = useScene();
  const choose = (chosen: AppLanguage) => {
    dispatch(updateLanguage(chosen));
    close();
  };
  return (
    <ChoicePage
      bar={{ title: strings('settings.language') }}
      data={getLanguageList()}
      extraData={language}
      renderItem={({ item: { key, val }, index }) => (
        <PageSelectItem
          item={{ item: { DisplayText: { en: val, zh: val } }, index }}
          testID={`language_${key}`}
          selectData={language}
          selectDataFilter={(current) => current === key}
          pressItem={() => choose(key as AppLanguage)}
        />
      )}
    />
  );
}
