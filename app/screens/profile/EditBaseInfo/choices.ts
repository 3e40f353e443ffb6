import type { MemberDepartment } from '../../../state/connection/memberSummary';
import type { Choice } from '../../../state/lookups/sceneParams';

const idOf = ({ Id, kqvId }: Choice) => Id ?? kqvId;

/** Lists name the id of a record otherwise than the profile does that keeps it. */
export const isSameChoice = (selected: Choice, choice: Choice) =>
  Boolean(idOf(selected)) && idOf(selected) === idOf(choice);

export const withId = (choice: Choice): MemberDepartment =>
  ({ ...choice, ...(idOf(choice) && { Id: choice.kqvId ?? choice.Id }) }) as MemberDepartment;
