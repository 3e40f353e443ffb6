/** Shows a change before the server has answered, and takes it back if that fails. */
export async function showAtOnce(show: (isOn: boolean) => void, isOn: boolean, send: () => Promise<unknown>) {
  show(isOn);
  try {
    if ((await send()) === 'failed') show(!isOn);
  } catch (error) {
    show(!isOn);
    throw error;
  }
}
