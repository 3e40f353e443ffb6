import { useState } from 'react';
import { EducationTypeEnum } from '../../../state/accounts/userEnums';
import type { Education } from '../../../state/experience/records';
import type { NamedOption } from '../../../state/lookups/actions';
import { EducationForm } from './EducationForm';
import { EducationType } from './EducationType';

/** One school or training of the member. A new one is asked for its kind first. */
export default function ManageEducation({ data }: { data?: Education }) {
  const [kind, setKind] = useState<Partial<NamedOption> | undefined>(
    data && (data.EducationType ?? { Name: EducationTypeEnum.School }),
  );
  return kind ? <EducationForm kind={kind} data={data} /> : <EducationType onPressItem={setKind} />;
}
