/** A browser has no files of its own; it keeps the recording under an address. */
export const writeVoice = (sound: Uint8Array<ArrayBuffer>, _name: string) =>
  URL.createObjectURL(new Blob([sound], { type: 'audio/wav' }));

export const deleteVoice = (path: string) => URL.revokeObjectURL(path);
