export const fileSize = async (path: string) => (await (await fetch(path)).blob()).size;
