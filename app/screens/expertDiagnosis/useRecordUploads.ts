import { useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { api } from '../../services/api';
import { updateFiles } from '../../state/edChoose/actions';
import type { RootState } from '../../state/rootReducer';
import { getFormImgsData } from '../../utils/forms';
import { createListeners } from '../../utils/listeners';
import type { PickedFile } from '../../utils/pickedFile';
import { showError, showRootToast } from '../../utils/rootToast';

interface RecordUpload {
  file: PickedFile;
  hasFailed: boolean;
}

/**
 * Kept outside the step, because the doctor may leave the step during an upload and open it again from the
 * confirmation.
 */
let uploads: readonly RecordUpload[] = [];
const changes = createListeners();
const change = (next: readonly RecordUpload[]) => {
  uploads = next;
  changes.tell();
};

const isWanted = (file: PickedFile) => uploads.some((upload) => upload.file === file);
const remove = (file: PickedFile) => change(uploads.filter((upload) => upload.file !== file));
const mark = (file: PickedFile, hasFailed: boolean) =>
  change(uploads.map((upload) => (upload.file === file ? { file, hasFailed } : upload)));

/** Called when the booking ends or changes its patient, so that running uploads do not join another booking. */
export const forgetUploads = () => change([]);

/** Sends records for the patient's experts, each by itself. What has failed stays here to be sent again. */
export function useRecordUploads() {
  const store = useStore<RootState>();

  const send = async (file: PickedFile) => {
    mark(file, false);
    try {
      const FileName = (await api.ecUploadFile(await getFormImgsData([file])))?.FileName;
      if (!isWanted(file)) return;
      remove(file);
      if (!FileName) {
        showRootToast('无效的文件');
        return;
      }
      const { filename, size } = file;
      const record = { FileName, OriginalName: filename || FileName, Size: size };
      store.dispatch(updateFiles([...store.getState().edChoose.Files, record]));
    } catch (error) {
      if (!isWanted(file)) return;
      mark(file, true);
      showError(error);
    }
  };
  return {
    uploads: useSyncExternalStore(changes.follow, () => uploads),
    upload(files: readonly PickedFile[]) {
      change([...uploads, ...files.map((file) => ({ file, hasFailed: false }))]);
      for (const file of files) void send(file);
    },
    send,
    remove,
  };
}
