import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { getNameFromObj, inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { UserTypeEnums } from '../../state/accounts/userEnums';

type Named = { Name?: NameByLanguage | string | null } | null;

/** What the lines under a member's avatar read from the member's record. */
export interface DescribedMember {
  DisplayName?: NameByLanguage | string | null;
  Identities?: readonly { Type?: string; IconFileName?: string }[] | null;
  UserType?: string;
  Position?: NameByLanguage | string | null;
  Affiliation?: Named;
  Education?: Named;
  SubDepartment?: unknown;
  SubSpecialties?: unknown;
}

type Member = DescribedMember | null | undefined;

const isStudent = (member: Member) => member?.UserType === UserTypeEnums.Student;

/** Where the member works, or the school of a student. */
export const GetInstitution = (member: Member, language: Language) =>
  getNameFromObj(isStudent(member) ? member?.Education : member?.Affiliation, language);

export const getUserDescParts = (member: Member, language: Language) => ({
  preInfo: isStudent(member) ? strings('userInfo.student') : inEitherLanguage(member?.Position, language),
  subInfo: GetInstitution(member, language),
});

/** "Chief physician | Harbour Hospital", or the one of the two that is known. */
export function getUserDescText(member: Member, language: Language) {
  const { preInfo, subInfo } = getUserDescParts(member, language);
  return `${preInfo} | ${subInfo}`.replace(/^[ |]+|[ |]+$/g, '');
}

/** The names of a member's position, department and sub-department. */
export const memberPositionText = (
  member: Pick<DescribedMember, 'Position'> & { Department?: Named; SubDepartment?: Named },
  language: Language,
) => ({
  position: inEitherLanguage(member.Position, language),
  department: getNameFromObj(member.Department, language),
  subDepartment: getNameFromObj(member.SubDepartment, language),
});

/** "Pain medicine / Headache · Attending", without the separators of parts that are missing. */
export function positionLine(member: Parameters<typeof memberPositionText>[0], language: Language) {
  const { position, department, subDepartment } = memberPositionText(member, language);
  const place = subDepartment ? `${department} / ${subDepartment}` : department;
  return `${place} · ${position}`.replace(/^[ /]+|[ /]+$/g, '').replace(/^[ ·]+|[ ·]+$/g, '');
}
