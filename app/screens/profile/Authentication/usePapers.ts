import { useEffect, useRef, useState } from 'react';
import { type FieldPicture, usePictureField } from '../../../components/Form/usePictureField';
import { dropPickedCopy } from '../../../platform/pictureFile';
import { OSS_TYPE } from '../../../services/constants/uploads';
import type { PickedFile } from '../../../utils/pickedFile';
import { useIsOpen } from '../../../utils/useIsOpen';

/** Pictures of papers, and whether the member has changed them since they were handed in. */
export function usePapers(storedNames?: readonly string[] | null) {
  const field = usePictureField(OSS_TYPE.Cert, storedNames);
  const [hasChanged, setChanged] = useState(false);
  const isOpen = useIsOpen();
  const copies = useRef<string[]>([]);
  // Nobody is to find an identity card among the phone's files later.
  useEffect(() => () => copies.current.forEach(dropPickedCopy), []);
  return {
    ...field,
    hasChanged,
    setChanged,
    isMissing: !field.pictures.length,
    /** Never ends for a member who has left the page and so given the papers up: nothing may be handed in then. */
    async upload() {
      try {
        return await field.upload();
      } finally {
        if (!isOpen.current) await new Promise(() => undefined);
      }
    },
    add(picked: readonly PickedFile[]) {
      setChanged(true);
      copies.current.push(...picked.map(({ path }) => path));
      field.add(picked);
    },
    remove(picture: FieldPicture) {
      setChanged(true);
      field.remove(picture);
    },
  };
}
