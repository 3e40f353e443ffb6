import { useEffect, useRef, useState } from 'react';
import { objectStorage } from '../../platform/objectStorage';
import type { OssType } from '../../services/constants/uploads';
import { config } from '../../services/config';
import { strings } from '../../services/translations';
import { getPictureFileNames, type NamedFile, OSS_FOLDER_MAP } from '../../services/uploads/folders';
import { uploadMutipleImages } from '../../services/uploads/uploadFiles';
import { formatTime } from '../../utils/datePatterns';
import type { PickedFile } from '../../utils/pickedFile';
import { ShownError } from '../../utils/shownError';

/** A stored picture has only a name. A new one already knows the name under which it will be stored. */
export interface FieldPicture extends Partial<NamedFile> {
  path: string;
  /** In the folder of its kind. */
  name: string;
}
/** How much of a picture has been sent, from 0 to 1. */
type Progress = number | 'failed';

/**
 * The pictures of a form field. They leave the phone when the form is sent, not before: `upload` stores the new ones and
 * gives the names of all. What has failed is sent again by the next call, or by `store`.
 */
export function usePictureField(kind: OssType, storedNames?: readonly string[] | null) {
  const folder = OSS_FOLDER_MAP[kind];
  const [day] = useState(() => formatTime(Date.now(), 'yyyy-M-d'));
  const stored: readonly FieldPicture[] = (storedNames ?? []).map((name) => ({
    name,
    path: `${config.ossPath}/${folder}${name}`,
  }));
  // The stored pictures can arrive later than the page opens. They show until the member changes something.
  const [pictures = stored, setPictures] = useState<readonly FieldPicture[]>();
  const [progress, setProgress] = useState<Partial<Record<string, Progress>>>({});
  const uploads = useRef(new Map<string, Promise<void>>());

  const mark = (name: string, value: Progress) => setProgress((held) => ({ ...held, [name]: value }));

  useEffect(() => {
    const listener = objectStorage.addListener('uploadProgress', ({ key, currentSize, totalSize }) => {
      // Stays below 1 until the storage has confirmed the upload.
      if (key.startsWith(folder)) mark(key.slice(folder.length), Math.min(currentSize / totalSize, 0.99));
    });
    return () => listener.remove();
  }, [folder]);

  const store = ({ name, path, fileFullName }: FieldPicture) => {
    const known = uploads.current.get(name);
    if (known || !fileFullName) return known;
    mark(name, 0);
    const upload = uploadMutipleImages([{ path, fileFullName }]).then(
      () => mark(name, 1),
      (error) => {
        uploads.current.delete(name);
        mark(name, 'failed');
        throw error;
      },
    );
    uploads.current.set(name, upload);
    return upload;
  };

  return {
    pictures,
    progress,
    /** The folder of the day, of which every new name begins. */
    day,
    add: (picked: readonly PickedFile[]) => {
      const named = getPictureFileNames(picked, kind, `${day}/`);
      const added = named.map((file) => ({ ...file, name: file.fileFullName.slice(folder.length) }));
      setPictures((held = stored) => [...held, ...added]);
    },
    remove: ({ name }: FieldPicture) => setPictures((held = stored) => held.filter((picture) => picture.name !== name)),
    store,
    async upload() {
      const answers = await Promise.allSettled(pictures.map(store));
      if (answers.some(({ status }) => status === 'rejected')) {
        throw new ShownError(strings('common.image_picker_alert_error'));
      }
      return pictures.map(({ name }) => name);
    },
  };
}
