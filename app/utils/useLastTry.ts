import { useKeptText } from './useKeptText';

/** What was sent last and may have arrived without an answer. It outlives the end of the application, as its draft does. */
export function useLastTry<Sent extends object>(key: string) {
  const { textNow, setText } = useKeptText(`lastTry.${key}`);
  return {
    read: () => (textNow() ? (JSON.parse(textNow()) as Sent) : undefined),
    keep: (sent: Sent | undefined) => setText(sent ? JSON.stringify(sent) : ''),
  };
}
