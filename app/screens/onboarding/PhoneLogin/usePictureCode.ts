import { useState } from 'react';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { api } from '../../../services/api';

/** The picture whose letters the member types before a code is sent. Each number has a picture of its own. */
export function usePictureCode(phone: string, isValidPhone: boolean) {
  const [imageCode, setImageCode] = useState('');
  if (!isValidPhone && imageCode) setImageCode('');

  const load = async () => (isValidPhone ? (await api.getImgAuthCode({ PhoneNumber: phone })).data : '');
  const { data, error, loading, run } = useApiRequest(load, phone, { isQuiet: true });

  return {
    imageSrc: data ?? '',
    /** The server may have drawn a newer picture than the one held, whose letters then count no longer. */
    isMissing: Boolean(error),
    imageCode,
    setImageCode,
    // A lost request is repeated. After a newer one, it would end the letters of the picture that is shown.
    askForAnother: () => {
      if (!loading) void run();
    },
  };
}
