import type { FastifyInstance } from 'fastify';
import type { PhoneBookEntry } from '../../app/platform/phoneBookEntry';

/** Members in every relation to Lin Yue, and people who have not joined. */
const phoneBook: PhoneBookEntry[] = [
  { familyName: '陈', givenName: '维', numbers: ['+86 138-0000-0002'] },
  { familyName: '唐', givenName: '晓雨', numbers: ['138 0000 0006'] },
  { familyName: '魏', givenName: '东', numbers: ['13800000015', '0571 555'] },
  { familyName: '曹', givenName: '鸣', numbers: ['13800000022'] },
  { familyName: 'Yu Shan', givenName: 'Yu Shan', numbers: ['13800000101'] },
  { familyName: '沈', givenName: '阿姨', numbers: ['139 1234 5678', '0571-8765 4321'] },
  { familyName: 'Moreau', givenName: 'Marguerite', numbers: ['(802) 555-0143'] },
  {
    familyName: '',
    givenName: '海云大学附属医院疼痛科门诊护士站（周一至周五，节假日除外）',
    numbers: ['057187651234'],
  },
  { familyName: 'Pizza', givenName: '', numbers: ['95 105'] },
];

/** Browsers have no phone book: this one stands in for it. */
export const addPhoneBookRoute = (server: FastifyInstance) => server.get('/dev/phoneBook', async () => phoneBook);
