import { timeUUID } from '../../utils/uuid';
import { extensionOf, type PickedFile } from '../../utils/pickedFile';
import { OSS_TYPE, type OssType } from '../constants/uploads';

export const OSS_FOLDER_MAP: Record<OssType, string> = {
  [OSS_TYPE.Chat]: 'static/img/chat/',
  [OSS_TYPE.CareChat]: 'static/img/carechat/',
  [OSS_TYPE.Feed]: 'static/img/post/',
  [OSS_TYPE.Avatar]: 'static/img/users/',
  [OSS_TYPE.Group]: 'static/img/groups/',
  [OSS_TYPE.Cert]: 'static/img/certificates/',
  [OSS_TYPE.Feedback]: 'static/img/feedback/',
  [OSS_TYPE.Voice]: 'audio/',
  [OSS_TYPE.MedicalRecord]: 'patient/',
};

export interface NamedFile extends PickedFile {
  fileName: string;
  /** The file's whole key in the object storage. */
  fileFullName: string;
}

/** Gives files the names under which they will be stored. One that was named before keeps its names. */
export const getPictureFileNames = <File extends PickedFile & Partial<NamedFile>>(
  files: readonly File[],
  kind: OssType,
  prefix = '',
): (File & NamedFile)[] =>
  files.map((file) => {
    const fileName = `${timeUUID()}.${extensionOf(file)}`;
    return { fileName, fileFullName: OSS_FOLDER_MAP[kind] + prefix + fileName, ...file };
  });
