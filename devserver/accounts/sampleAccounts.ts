import { accounts, createAccount } from './accounts';

/** The account that a newcomer signs in with. */
export const SAMPLE_ACCOUNT = { phone: '13800000001', password: 'Halvora#1' };

export function addSampleAccounts() {
  const { id, profile } = createAccount(SAMPLE_ACCOUNT);
  accounts.change(id, {
    profile: {
      ...profile,
      IncompleteInfo: false,
      Status: 'Verified',
      PatientCareEnabled: true,
      UserPersonal: { FullName: 'Lin Yue', DisplayName: { en: 'Lin Yue', zh: '林悦' } },
    },
  });
}
