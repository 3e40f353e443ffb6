/*
 * Shows the institution of an opportunity as a fixed row, as a group field or as a row that opens
 * a page of choices. The state belongs to `useInstitution`, whose whole result is expected as
 * props, and a new choice is only reported through `onChange`.
 */
import { PickerItem } from '../../../components/Profile/PickerItem';
import { GroupField } from '../../../components/Resume/GroupField';
import { useLanguage } from '../../../context/useLanguage';
import { useScene } from '../../../navigations/useScene';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { ModalType } from '../../../state/accounts/userEnums';
import type { ExperienceGroup } from '../../../state/experience/records';
import { asInstitution, type useInstitution } from './useInstitution';

interface Props extends ReturnType<typeof useInstitution> {
  onChange: (chosen: ExperienceGroup | undefined) => void;
}

/** For whom the opportunity is posted. */
export function InstitutionRow({ institution, isGlobal, isFixed, hasNoChoice, loadChoices, onChange }: Props) {
  const language = useLanguage();
  const { open } = useScene();
  const label = strings('control.institution');
  const name = inEitherLanguage(institution?.Name, language);

  // Tested before `isGlobal`, so a fixed institution cannot be changed even when both are set.
  if (isFixed)
    return <PickerItem textOnly noBorder disabled numberOfLines={3} itemNameText={label} contentText={name} />;
  if (isGlobal) return <GroupField label={label} modalType={ModalType.Group} group={institution} onChange={onChange} />;
  const pick = async () => {
    const represented = await loadChoices();
    // With one choice or none there is nothing to pick, so the press opens no page.
    if (represented.length < 2) return;
    open('pageSelect', {
      dataList: represented.map((group) => ({ kqvId: group.kqvId, Name: group.GroupName })),
      pageTitle: strings('control.post_institution'),
      testID: 'institution',
      numberOfLines: 3,
      selectData: { kqvId: institution?.Id },
      // Both sides carry the id of a group under `kqvId`; that is why `institution.Id` is renamed
      // above.
      selectDataFilter: (selected, choice) => selected.kqvId === choice.kqvId,
      getSelectData: ({ item }) => {
        // The page knows only id and name, so the full group is looked up again by its id. Without
        // a match the institution stays as it was.
        const picked = represented.find(({ kqvId }) => kqvId === item?.kqvId);
        if (picked) onChange(asInstitution(picked));
      },
    });
  };
  return (
    <PickerItem
      required
      noBorder
      numberOfLines={3}
      itemNameText={label}
      contentText={name}
      disabled={hasNoChoice}
      onPress={() => void pick()}
    />
  );
}
