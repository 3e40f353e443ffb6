import { useState } from 'react';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { api } from '../../../services/api';

/** The picture whose letters the member types before a code is sent. Each number has a picture of its own. */
export function usePictureCode(phone: string, isValidPhone: boolean) {
  const [imageCode, setImageCode] = useState('');
  if (!isValidPhone && imageCode) setImageCode('');

  const load = async () => (isValidPhone ? (await api.getImgAuthCode({ PhoneNumber: phone })).data : '');
  const { data, error, run } = useApiRequest(load, phone, { isQuiet: true });

  return {
    imageSrc: data ?? '',
    /** The server may have drawn a newer picture than the one held, whose letters then count no longer. */
    isMissing: Boolean(error),
    imageCode,
    setImageCode,
    askForAnother: () => void run(),
  };
}
