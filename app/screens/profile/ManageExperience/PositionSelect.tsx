/*
 * Shows a position as a form row and, on a press, opens the `pageSelect` scene to change it. The
 * list is already requested when the row appears, and the press awaits `loadedList` with the same
 * request before the scene opens. What is picked there goes straight to `setPosition`; the row
 * holds no state of its own.
 */
import { useDispatch } from 'react-redux';
import { PickerItem } from '../../../components/Profile/PickerItem';
import { useLoadedList } from '../../../components/Profile/useLoadedList';
import { useScene } from '../../../navigations/useScene';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { NameByLanguage } from '../../../services/translations/byLanguage';
import { getPosition } from '../../../state/lookups/actions';
import type { Picked } from '../../../state/lookups/sceneParams';
import { useBeforePaint } from '../../../utils/useBeforePaint';

interface Props {
  position?: NameByLanguage;
  contentText?: string;
  setPosition: (picked: Picked) => void;
  language: Language;
}

/** A form row for a position: one of the usual ones, or one in the member's own words. */
export function PositionSelect({ position, contentText = '', setPosition, language }: Props) {
  const scene = useScene();
  const loadedList = useLoadedList();
  const dispatch = useDispatch();
  useBeforePaint(() => void dispatch(getPosition()));
  const choose = async () =>
    scene.open('pageSelect', {
      dataList: await loadedList('positions', getPosition()),
      pageTitle: strings('userInfo.position'),
      selectData: position,
      // Two positions are the same when their names in the current language are equal. Without the
      // Boolean check, a selection that has no name in this language would match each choice that
      // lacks one too, since undefined equals undefined.
      selectDataFilter: (selected, choice) => Boolean(choice[language]) && selected[language] === choice[language],
      showOtherText: true,
      getSelectData: setPosition,
    });
  return <PickerItem itemNameText={strings('userInfo.position')} contentText={contentText} onPress={choose} />;
}
