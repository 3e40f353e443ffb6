import { FormItem } from '../../../components/Profile/FormItem';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { NameByLanguage } from '../../../services/translations/byLanguage';
import { getPosition } from '../../../state/lookups/actions';
import type { Picked } from '../../../state/lookups/sceneParams';
import { useLookup } from '../../../state/lookups/useLookup';

interface Props {
  position?: NameByLanguage;
  contentText?: string;
  setPosition: (picked: Picked) => void;
  language: Language;
}

/** A form row for a position: one of the usual ones, or one in the member's own words. */
export function PositionSelect({ position, contentText = '', setPosition, language }: Props) {
  const withPositions = useLookup('positions', getPosition);
  const choose = () =>
    withPositions((dataList) =>
      openScene('pageSelect', {
        dataList,
        pageTitle: strings('userInfo.position'),
        selectData: position,
        selectDataFilter: (selected, choice) => Boolean(choice[language]) && selected[language] === choice[language],
        showOtherText: true,
        getSelectData: setPosition,
      }),
    );
  return <FormItem itemNameText={strings('userInfo.position')} contentText={contentText} onPress={choose} />;
}
