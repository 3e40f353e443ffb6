import { type ReactNode, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getAddress } from '../../../components/Address';
import { useOpportunityTypes } from '../../../components/Opportunity/useOpportunityTypes';
import { PickerItem } from '../../../components/Profile/PickerItem';
import { choiceText } from '../../../components/Profile/choiceText';
import { useLoadedList } from '../../../components/Profile/useLoadedList';
import { useLanguage } from '../../../context/useLanguage';
import { openScene, popToScene } from '../../../navigations/navigation';
import { useScene } from '../../../navigations/useScene';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { getOpportunityTypes, getSpecialty } from '../../../state/lookups/actions';
import type { RootState } from '../../../state/rootReducer';
import { showRootToast } from '../../../utils/rootToast';
import { DayRow } from './DayRow';
import { areInOrder, hasTimeAndPlace, type OpportunityFields } from './opportunityFields';

const LONGEST_TITLE = 75;
const LONGEST_CONTENT = 8000;

interface Props {
  /** Of the kept form. */
  formKey: string;
  values: OpportunityFields;
  change: (fields: Partial<OpportunityFields>) => void;
  /** Stands above the introduction. */
  children?: ReactNode;
}

/** What the opportunity is. */
export function OpportunityRows({ formKey, values, change, children }: Props) {
  const language = useLanguage();
  const dispatch = useDispatch();
  const scene = useScene();
  const loadedList = useLoadedList();
  const { names } = useOpportunityTypes();
  const specialties = useSelector(({ commonData }: RootState) => commonData.specialties);
  const { type, title, specialtyIds, place, startDate, endDate, content } = values;
  const areSpecialtiesKnown = Boolean(specialties?.length);
  useEffect(() => {
    if (!areSpecialtiesKnown) dispatch(getSpecialty());
  }, [areSpecialtiesKnown, dispatch]);

  const pickType = async () => {
    const dataList = await loadedList('opportunityTypes', getOpportunityTypes());
    if (!dataList.length) return;
    scene.open('pageSelect', {
      dataList,
      pageTitle: strings('control.opportynity_type'),
      testID: 'opportunity_type',
      selectData: { Name: type },
      selectDataFilter: (selected, choice) => selected.Name === choice.Name,
      getSelectData: ({ item }) => change({ type: item?.Name as string | undefined }),
    });
  };
  const pickSpecialties = async () => {
    const dataList = await loadedList('specialties', getSpecialty());
    if (!dataList?.length) return;
    scene.open('multiSelect', {
      dataList,
      pageTitle: strings('userInfo.specialty'),
      testID: 'specialty',
      hasSelectAllBtn: true,
      selectData: specialtyIds,
      getSelectData: (picked) => {
        if (Array.isArray(picked)) change({ specialtyIds: picked.flatMap(({ kqvId }) => kqvId ?? []) });
      },
    });
  };
  const pickPlace = () =>
    openScene('countrySelect', {
      getFinalSelectedData(picked) {
        change({ place: picked });
        popToScene('createOpportunity');
      },
    });
  const write = (field: 'title' | 'content', name: string, maxLength: number) => () =>
    openScene('fillContent', {
      keptAs: `${formKey}.${field}`,
      title: name,
      placeholder: name,
      text: values[field],
      maxLength,
      getSelectData: (text) => change({ [field]: text }),
    });
  const changeDay = (days: Pick<OpportunityFields, 'startDate' | 'endDate'>, refusal: string) => {
    if (areInOrder({ startDate, endDate, ...days })) change(days);
    else showRootToast(refusal, true);
  };

  const chosenSpecialties = specialties?.filter(({ kqvId }) => specialtyIds.includes(kqvId ?? '')) ?? [];
  return (
    <>
      <PickerItem
        required
        itemNameText={strings('control.opportynity_type')}
        contentText={inEitherLanguage(names[type ?? ''], language)}
        onPress={() => void pickType()}
      />
      <PickerItem
        required
        numberOfLines={3}
        itemNameText={strings('control.title')}
        contentText={title}
        onPress={write('title', strings('control.title'), LONGEST_TITLE)}
      />
      <PickerItem
        required
        numberOfLines={3}
        itemNameText={strings('userInfo.specialty')}
        contentText={chosenSpecialties.map((specialty) => choiceText(specialty, language)).join(', ')}
        onPress={() => void pickSpecialties()}
      />
      {hasTimeAndPlace(values) && (
        <>
          <DayRow
            label={strings('common.start_date')}
            day={startDate}
            onChange={(day) => changeDay({ startDate: day }, strings('userInfo.start_date_error'))}
          />
          <DayRow
            label={strings('common.end_date')}
            day={endDate}
            onChange={(day) => changeDay({ endDate: day }, strings('userInfo.end_date_error'))}
          />
          <PickerItem
            required
            numberOfLines={2}
            itemNameText={strings('control.location')}
            contentText={getAddress({ data: place, language })}
            onPress={pickPlace}
          />
        </>
      )}
      {children}
      <PickerItem
        required
        noBorder
        numberOfLines={6}
        itemNameText={strings('control.content')}
        contentText={content}
        onPress={write('content', strings('control.content'), LONGEST_CONTENT)}
      />
    </>
  );
}
