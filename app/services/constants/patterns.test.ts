import { EMAIL_REG, MEETINGID_REG, PASSWORD_REG, PASSWORD_REG_OLD, PHONE_REG } from './patterns';

test.each([
  ['phone', PHONE_REG, ['11234567890', '13800138000'], ['10234567890', '1380013800', '138001380001', '1380013800a']],
  [
    'e-mail',
    EMAIL_REG,
    ['a@b.cn', 'li.wei+1@mail.example.org', "o'neil@a-b.co"],
    ['@b.cn', 'a@b', 'a@-b.cn', 'nobody', 'li.wei@example.org。', 'li@a.cn,wei@a.cn', 'write to li.wei@example.org'],
  ],
  [
    'password',
    PASSWORD_REG,
    ['aB3$ef', 'Aa1!Aa1!Aa1!Aa1!'],
    ['aB3def', 'aB3$e', 'Aa1!Aa1!Aa1!Aa1!x', 'aB3$e-f', 'aB3$e f'],
  ],
  [
    'existing password',
    PASSWORD_REG_OLD,
    ['abc:12', "`!#$%&'()*+,-./", ':;<=>?^_{}~@Az09'],
    ['short', 'abcdefghijklmnopq', ...[' ', '[', ']', '|', '\\', '"'].map((sign) => `abcdef${sign}`)],
  ],
  ['meeting number', MEETINGID_REG, ['123456789', '12345678901'], ['12345678', '123456789012']],
])('%s', (_name, pattern, accepted, refused) => {
  expect(accepted.filter((text) => !pattern.test(text))).toEqual([]);
  expect(refused.filter((text) => pattern.test(text))).toEqual([]);
});
