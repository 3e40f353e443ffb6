import { File } from 'expo-file-system';

/** In bytes. */
export const fileSize = async (path: string) => new File(path).size;
