// Sends a push to a member who is signed in at the local server:
// npm run push -- 13800000001 LikeCommentFeedItem '{"FeedItemId":"…"}'
// With --opened the application acts as if the member had tapped the notification.
import { parseArgs } from 'node:util';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { opened: { type: 'boolean', default: false } },
});
const [account, Type, fields = '{}'] = positionals;
if (!Type) {
  console.error('Usage: npm run push -- <account> <Type> [\'{"field":"value"}\'] [--opened]');
  process.exit(1);
}

const response = await fetch(`http://127.0.0.1:${process.env.PORT ?? 8080}/dev/push`, {
  method: 'POST',
  headers: { 'Content-Type': 'application/json' },
  body: JSON.stringify({ account, message: { ...JSON.parse(fields), Type }, isOpened: values.opened }),
}).catch(() => undefined);
const reply = await response?.json();
if (!reply || reply.error) {
  console.error(reply?.error ?? 'The local server does not run. Start it with npm start.');
  process.exit(1);
}
console.log(reply.windows ? `Sent to ${reply.windows} window(s).` : 'The member has no window open.');
