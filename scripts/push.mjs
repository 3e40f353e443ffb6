// Sends a push to a member who is signed in at the local server:
// npm run push -- 13800000001 LikeCommentFeedItem '{"FeedItemId":"…"}'
// With --opened the application acts as if the member had tapped the notification. With --raw the text after the
// account is sent as it is, to see what becomes of a broken message.
import { parseArgs } from 'node:util';
import { giveUp } from './commands.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { opened: { type: 'boolean', default: false }, raw: { type: 'boolean', default: false } },
});
const [account, Type, fields = '{}'] = positionals;
if (!Type)
  giveUp('Usage: npm run push -- <account> <Type> [\'{"field":"value"}\'] [--opened]   or   <account> --raw <text>');

function messageOf() {
  try {
    return { ...JSON.parse(fields), Type };
  } catch {
    return giveUp(`This is no JSON: ${fields}`);
  }
}

const response = await fetch(`http://127.0.0.1:${process.env.PORT ?? 8080}/dev/push`, {
  method: 'POST',
  headers: { 'Content-Type': 'application/json' },
  body: JSON.stringify(
    values.raw ? { account, body: Type } : { account, message: messageOf(), isOpened: values.opened },
  ),
}).catch(() => undefined);
const reply = await response?.json();
if (!reply || reply.error) giveUp(reply?.error ?? 'The local server does not run. Start it with npm start.');
console.log(reply.windows ? `Sent to ${reply.windows} window(s).` : 'The member has no window open.');
