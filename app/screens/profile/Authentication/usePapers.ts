import { useState } from 'react';
import { type FieldPicture, usePictureField } from '../../../components/Form/usePictureField';
import { OSS_TYPE } from '../../../services/constants/uploads';
import type { PickedFile } from '../../../utils/pickedFile';

/** Pictures of papers, and whether the member has changed them since they were handed in. */
export function usePapers(storedNames?: readonly string[] | null) {
  const field = usePictureField(OSS_TYPE.Cert, storedNames);
  const [hasChanged, setChanged] = useState(false);
  return {
    ...field,
    hasChanged,
    setChanged,
    isMissing: !field.pictures.length,
    add(picked: readonly PickedFile[]) {
      setChanged(true);
      field.add(picked);
    },
    remove(picture: FieldPicture) {
      setChanged(true);
      field.remove(picture);
    },
  };
}
