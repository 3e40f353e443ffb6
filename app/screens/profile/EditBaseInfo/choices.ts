import type { MemberDepartment } from '../../../state/connection/memberSummary';
import type { Choice } from '../../../state/lookups/sceneParams';

const idOf = ({ Id, kqvId }: Choice) => Id ?? kqvId;

/** A record from a list has its id under another name than the same record in the profile. */
export const isSameChoice = (selected: Choice, choice: Choice) =>
  Boolean(idOf(selected)) && idOf(selected) === idOf(choice);

export const withId = (choice: Choice): MemberDepartment =>
  ({ ...choice, ...(idOf(choice) && { Id: choice.kqvId ?? choice.Id }) }) as MemberDepartment;
