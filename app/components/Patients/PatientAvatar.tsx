/*
 * Shows a round picture chosen by gender. A null or undefined gender, or one without an entry in
 * the map, gets the default picture.
 */
import { GENDER_AVATAR_MAP } from '../../state/patientCare/patientCareConstants';
import type { PatientRecord } from '../../state/patientCare/patientRecords';
import { Images } from '../../theme/images';
import { Picture } from '../Picture/Picture';

interface Props {
  gender: PatientRecord['Gender'];
  size: number;
}

/** Patients have no picture of their own. */
export const PatientAvatar = ({ gender, size }: Props) => (
  <Picture
    source={(gender && GENDER_AVATAR_MAP[gender]) ?? Images.common.defalutAvatar}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
