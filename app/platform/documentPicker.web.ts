import type { PickedFile } from '../utils/pickedFile';

export const pickDocuments = (mimeTypes: readonly string[]) =>
  new Promise<PickedFile[]>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.multiple = true;
    input.accept = mimeTypes.join();
    input.onchange = () =>
      resolve(
        [...(input.files ?? [])].map((file) => ({
          path: URL.createObjectURL(file),
          filename: file.name,
          mime: file.type,
          size: file.size,
        })),
      );
    input.oncancel = () => resolve([]);
    input.click();
  });
