import { useEffect, useState } from 'react';
import { api } from '../../../services/api';

/** The picture whose letters the member types before a code is sent. Each number has a picture of its own. */
export function usePictureCode(phone: string, isValidPhone: boolean) {
  const [picture, setPicture] = useState({ phone: '', source: '' });
  const [imageCode, setImageCode] = useState('');
  const [attempt, setAttempt] = useState(0);
  if (!isValidPhone && imageCode) setImageCode('');

  useEffect(() => {
    if (!isValidPhone) return;
    let isNewest = true;
    const show = ({ data }: { data: string }) => isNewest && setPicture({ phone, source: data });
    api.getImgAuthCode({ PhoneNumber: phone }).then(show, () => undefined);
    return () => {
      isNewest = false;
    };
  }, [phone, isValidPhone, attempt]);

  return {
    imageSrc: picture.phone === phone ? picture.source : '',
    imageCode,
    setImageCode,
    askForAnother: () => setAttempt(attempt + 1),
  };
}
