import { useState } from 'react';
import { useStore } from 'react-redux';
import { api } from '../../services/api';
import { updateFiles } from '../../state/edChoose/actions';
import type { RootState } from '../../state/rootReducer';
import { getFormImgsData } from '../../utils/forms';
import type { PickedFile } from '../../utils/pickedFile';
import { showError, showRootToast } from '../../utils/rootToast';

export interface RecordUpload {
  file: PickedFile;
  hasFailed: boolean;
}

/**
 * Sends records for the patient's experts, each by itself. What has arrived joins the booking, wherever the doctor is by
 * then; what has failed stays here to be sent again.
 */
export function useRecordUploads() {
  const store = useStore<RootState>();
  const [uploads, setUploads] = useState<readonly RecordUpload[]>([]);
  const remove = (file: PickedFile) => setUploads((held) => held.filter((upload) => upload.file !== file));
  const mark = (file: PickedFile, hasFailed: boolean) =>
    setUploads((held) => held.map((upload) => (upload.file === file ? { file, hasFailed } : upload)));

  const send = async (file: PickedFile) => {
    const patientId = store.getState().edChoose.PatientId;
    mark(file, false);
    try {
      const FileName = (await api.ecUploadFile(await getFormImgsData([file])))?.FileName;
      remove(file);
      const { PatientId, Files } = store.getState().edChoose;
      // By now another patient's diagnosis may be in the making.
      if (PatientId !== patientId) return;
      if (!FileName) showRootToast('无效的文件');
      else {
        const { filename, size } = file;
        store.dispatch(updateFiles([...Files, { FileName, OriginalName: filename || FileName, Size: size }]));
      }
    } catch (error) {
      mark(file, true);
      showError(error);
    }
  };
  return {
    uploads,
    upload(files: readonly PickedFile[]) {
      setUploads((held) => [...held, ...files.map((file) => ({ file, hasFailed: false }))]);
      for (const file of files) void send(file);
    },
    send,
    remove,
  };
}
