import { accounts } from '../accounts/accounts';
import type { Appearance } from '../pictures/portraits';
import { numberOf } from '../pictures/brush';
import { isExpert } from './members';

/** How a member is drawn who has uploaded no picture. */
export function appearanceOf(id: string): Appearance {
  const account = accounts.get(id);
  const type = account?.about?.UserType;
  const isInCoat = type === 'Physician' || type === 'Pharmacist';
  return {
    isWoman: (account?.about?.Gender ?? (numberOf(id) % 2 ? 'Female' : 'Male')) === 'Female',
    isSenior: isExpert(account),
    country: account?.profile.AppCountry,
    clothes: isInCoat ? (numberOf(`${id} clothes`) % 4 ? 'coat' : 'scrubs') : type === 'Other' ? 'scrubs' : 'jacket',
  };
}
