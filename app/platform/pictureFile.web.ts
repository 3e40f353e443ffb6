/** A browser has no files of its own; there the picture itself is its address. */
export const writePicture = (base64: string, _name: string) => `data:image/png;base64,${base64}`;

/** A browser makes no copies that outlive the page. */
export const dropPickedCopy = (_path: string) => undefined;
export const dropPickedFiles = () => undefined;
