/**
 * Sends what must not arrive twice. When that fails, only the answer may have been lost, now or at an earlier try:
 * `findArrived` looks at the server for what then counts as the answer.
 */
export async function sendOnce<Reply>(send: () => Promise<Reply>, findArrived: () => Promise<Reply | undefined>) {
  try {
    return await send();
  } catch (error) {
    const arrived = await findArrived().catch(() => undefined);
    if (!arrived) throw error;
    return arrived;
  }
}
