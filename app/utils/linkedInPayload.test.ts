import { getPayloadByLinkedIn } from './linkedInPayload';

const name = (text: string, language = 'en') => ({
  localized: { [`${language}_US`]: text },
  preferredLocale: { language, country: 'US' },
});
const picture = (...identifiers: string[]) => ({
  'displayImage~': { elements: identifiers.map((identifier) => ({ identifiers: [{ identifier }] })) },
});

test('names go to the fields of the preferred language', () => {
  const profile = { id: '1', firstName: name('Ann'), lastName: name('Li'), profilePicture: picture('s', 'm', 'l') };
  expect(getPayloadByLinkedIn(profile)).toEqual({ FirstNameEn: 'Ann', LastNameEn: 'Li', Id: '1', IconUrl: 'l' });
  expect(getPayloadByLinkedIn({ id: '1', firstName: name('安', 'zh'), lastName: name('李', 'zh') })).toEqual({
    FirstNameZh: '安',
    LastNameZh: '李',
    Id: '1',
    IconUrl: '',
  });
});

test('the third size of the picture is taken, or the only one', () => {
  const addressOf = (...sizes: string[]) =>
    getPayloadByLinkedIn({ id: '1', profilePicture: picture(...sizes) }).IconUrl;
  expect([addressOf('only'), addressOf('s', 'm'), addressOf('s', 'm', 'l', 'xl')]).toEqual(['only', '', 'l']);
});
