import { createHmac } from 'node:crypto';
import { joinToken } from './joinToken';

test('a token for a meeting holds from half a minute ago for twelve hours, and is signed with the secret', () => {
  const [header, payload, signature] = joinToken('85012345671', 'the key', 'the secret', 1_700_000_000_500).split('.');
  const read = (part: string) => Buffer.from(part, 'base64url').toString();
  expect(read(header)).toBe('{"alg":"HS256","typ":"JWT"}');
  expect(read(payload)).toBe(
    '{"sdkKey":"the key","appKey":"the key","mn":"85012345671","role":0,' +
      '"iat":1699999971,"exp":1700043171,"tokenExp":1700043171}',
  );
  expect(signature).toBe(createHmac('sha256', 'the secret').update(`${header}.${payload}`).digest('base64url'));
});
