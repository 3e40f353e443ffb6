/*
 * Offers the theme settings as a list with the stored one marked. A press stores the setting,
 * announces the mode that belongs to it and then closes the scene.
 */
import { useDispatch, useSelector } from 'react-redux';
import { ChoicePage } from '../../components/Control/ChoicePage';
import { emitCurrentModeChanged, modeMap } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { THEME_MODE_SETTING, type ThemeSetting as Setting } from '../../services/constants/theme';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import { setThemeModeSetting } from '../../state/settings/actions';
import { PageSelectItem } from '../profile/PageSelectItem';

/** A new mode builds all scenes again. Only a choice that keeps the mode returns to the settings. */
export default function ThemeSetting() {
  useLanguage();
  const dispatch = useDispatch();
  const { close } = useScene();
  // Marks the chosen row and also goes to the list as extraData: the data is a constant, so it
  // can't tell the list that the choice has changed.
  const chosen = useSelector((state: RootState) => state.storage.currentThemeSetting);
  const choose = (setting: Setting) => {
    dispatch(setThemeModeSetting(setting));
    // The mode and the setting are two things: modeMap turns the one into the other, and both are
    // passed on.
    emitCurrentModeChanged(modeMap[setting], setting);
    close();
  };
  return (
    <ChoicePage
      bar={{ title: strings('settings.themeSetting') }}
      data={THEME_MODE_SETTING}
      extraData={chosen}
      renderItem={({ item: { Type, DisplayText }, index }) => (
        <PageSelectItem
          item={{ item: { DisplayText }, index }}
          testID={`theme_${Type}`}
          selectData={chosen}
          selectDataFilter={(setting) => setting === Type}
          pressItem={() => choose(Type)}
        />
      )}
    />
  );
}
