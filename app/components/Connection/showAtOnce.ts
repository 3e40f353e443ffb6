/** Shows a change before the server has answered, and takes it back if that fails. */
export async function showAtOnce(show: (isOn: boolean) => void, isOn: boolean, send: () => Promise<unknown>) {
  show(isOn);
  try {
    await send();
  } catch (error) {
    show(!isOn);
    throw error;
  }
}
