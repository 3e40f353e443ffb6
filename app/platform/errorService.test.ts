import { errorService } from './errorService.web';

test('a browser reports where an error arose, without the texts in its stack', () => {
  const send = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  errorService.start('https://key@reports.example/1', 'production');
  const error = new Error('"Wang Min\n at 54" is not valid JSON');
  error.stack = `${error}\n    at parse (<anonymous>)\n    at t (https://halvora.example/_expo/static/js/web/index-c845.js:2:17)`;
  errorService.captureException(error);
  const [, , event] = String(send.mock.calls[0][1]?.body).split('\n');
  expect(JSON.parse(event).extra.stack).toEqual(['index-c845.js:2:17']);
});
