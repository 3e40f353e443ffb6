import { Platform } from 'react-native';

interface FilePart {
  path: string;
  name: string;
  type: string;
}

/** Adds a local file to a form. A phone reads the path itself while sending; the browser needs the content. */
export async function appendFile(form: FormData, field: string, { path, name, type }: FilePart) {
  if (Platform.OS === 'web') {
    const response = await fetch(path);
    form.append(field, await response.blob(), name);
  } else {
    const uri = path.startsWith('/') ? `file://${path}` : path;
    form.append(field, { uri, name, type } as unknown as Blob);
  }
}
