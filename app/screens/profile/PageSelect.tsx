/*
 * Lets the member choose one record from a list, write one of their own, or go on to a second
 * page. A pressed row is handed over at once when the list has no second level. Otherwise the
 * records below it are loaded into the store first, and only if there are some does the second
 * page open, with the same `getSelectData` to report to. Text written in the last row adds a save
 * button to the bar and takes the filter for the selection away from the rows.
 */
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ChoicePage } from '../../components/Control/ChoicePage';
import { useHandOver } from '../../components/Control/useHandOver';
import { useOpening } from '../../components/Control/useOpening';
import type { ListHandle } from '../../components/List/listProps';
import { NavBarText } from '../../components/NavBar/NavBarText';
import { choiceText } from '../../components/Profile/choiceText';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { MUTIPLE_SELECT } from '../../services/constants/lists';
import { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { getSubDepartment, getSubSpecialty } from '../../state/lookups/actions';
import type { Choice, PageSelectParams } from '../../state/lookups/sceneParams';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { lengthOf } from '../../utils/texts';
import { OtherChoice } from './OtherChoice';
import { PageSelectItem } from './PageSelectItem';
import type { RowEntry } from './SubPageSelectItem';

const MOST_SUB_SPECIALTIES = 4;
/**
 * The limit goes by the language: 20 in English, 5 in Chinese. A longer text can still be typed,
 * but not saved.
 */
const LONGEST_OTHER = { [Language.EN]: 20, [Language.ZH]: 5 };

/**
 * `Id` comes first and `kqvId` stands in only when it is null or undefined, so an `Id` of 0 would
 * be kept.
 */
const idOf = (choice?: Choice) => choice?.Id ?? choice?.kqvId;

/** One of several records is chosen; some lead to a second page first. */
export default function PageSelect({
  dataList,
  pageTitle,
  selectData,
  selectDataFilter,
  getSelectData,
  hasSubMenu,
  subPageType,
  specialty,
  numberOfLines,
  showOtherText,
  testID,
  parentId,
}: PageSelectParams) {
  const language = useLanguage();
  const { dispatch, getState } = useStore<RootState>();
  const scene = useScene();
  const handOver = useHandOver();
  const list = useRef<ListHandle>(null);
  // Set by focus and blur of the last row and read only in `onLayout`, so a ref is enough and no
  // render is needed. While the member writes, a change of layout scrolls the list to its end,
  // where the field is.
  const isWriting = useRef(false);
  // Runs on the first render only. A chosen text that is not in the list, say Rower, has no row to
  // mark and so fills the field; a listed one leaves the field empty. Without a list, nothing
  // counts as listed.
  const [otherText, setOtherText] = useState(() => {
    const chosen = choiceText(selectData as Choice | undefined, language);
    const isListed = dataList?.some((choice) => choiceText(choice, language) === chosen);
    return showOtherText && !isListed ? chosen : '';
  });
  const otherLength = lengthOf(otherText, LONGEST_OTHER[language]);
  // Whoever came back from the second page without a choice starts there afresh.
  const selected = parentId === undefined ? selectData : undefined;

  // The second page gets the earlier choices as ids. `flatMap` drops those without one, so choices
  // with the ids a, none and b become a and b; a selection that is no array becomes an empty list.
  const openSpecialty = (parentData: Choice, subSpecialties: Choice[]) =>
    scene.open('multiSelect', {
      dataList: subSpecialties,
      pageTitle: choiceText(parentData, language),
      maxLength: MOST_SUB_SPECIALTIES,
      subPageType: MUTIPLE_SELECT.getSubSpecialty,
      selectData: Array.isArray(selected) ? selected.flatMap((choice: Choice) => idOf(choice) ?? []) : [],
      specialtyId: idOf(specialty),
      sId: parentData.kqvId,
      parentData,
      getSelectData: getSelectData as (picked: object) => void,
      testID: 'secLevel_specialty_item',
    });
  // Passes the selection, its filter and the callback on unchanged, so a field picked on the
  // second page reaches the same owner as a department picked here.
  const openDepartment = (parentData: Choice, subDepartments: Choice[]) =>
    scene.open('subPageSelect', {
      dataList: subDepartments,
      pageTitle: choiceText(parentData, language),
      selectData: selected,
      selectDataFilter,
      parentData,
      getSelectData,
      testID: 'secLevel_department_item',
    });

  // Returns the step to take instead of taking it, and undefined when nothing is to follow.
  // `useOpening` gets to decide about that step after the request has been answered.
  const press = useOpening(async (entry: RowEntry) => {
    const { item } = entry;
    if (!hasSubMenu) return () => handOver(() => getSelectData(entry));
    const isSpecialty = subPageType === MUTIPLE_SELECT.getSubSpecialty;
    const askBelow = isSpecialty ? getSubSpecialty : getSubDepartment;
    // Any outcome but `done` ends here, because the store could still hold the records below a row
    // pressed earlier.
    if ((await ask(dispatch, askBelow(item.kqvId ?? ''))) !== 'done') return undefined;
    // Read from the store after the request, since a value captured by the render would be from
    // before the answer.
    const { subSpecialties, subDepartments } = getState().commonData;
    const below = (isSpecialty ? subSpecialties : subDepartments) as Choice[];
    // With nothing below it, the pressed record itself is the choice. A department is handed over
    // with `subPage` false, which tells its owner that no second page was involved; a specialty
    // goes as the whole row entry.
    if (!below.length) return () => handOver(() => getSelectData(isSpecialty ? entry : { subPage: false, item }));
    return () => (isSpecialty ? openSpecialty : openDepartment)(item, below);
  });
  // The same words are stored for both languages, so that they show in either: Rower becomes Rower
  // under `zh` and under `en`.
  const saveOther = () => handOver(() => getSelectData({ item: { zh: otherText, en: otherText } }));

  return (
    <ChoicePage
      list={list}
      bar={{
        title: pageTitle,
        ...(otherText && {
          rightChild: <NavBarText disabled={otherLength.isTooLong}>{strings('common.save')}</NavBarText>,
          rightDisabled: otherLength.isTooLong,
          onPressRight: saveOther,
        }),
      }}
      data={dataList}
      extraData={[otherText, selected]}
      renderItem={(entry) => (
        <PageSelectItem
          item={entry}
          pressItem={press}
          hasSubMenu={hasSubMenu}
          selectData={selected as Choice | undefined}
          selectDataFilter={otherText ? undefined : selectDataFilter}
          numberOfLines={numberOfLines}
          testID={testID && `${testID}_${entry.index}`}
        />
      )}
      onLayout={() => isWriting.current && list.current?.scrollToEnd()}
      ListFooterComponent={
        showOtherText ? (
          <OtherChoice
            value={otherText}
            length={otherLength}
            onChangeText={setOtherText}
            onFocus={() => {
              isWriting.current = true;
            }}
            onBlur={() => {
              isWriting.current = false;
            }}
          />
        ) : null
      }
    />
  );
}
