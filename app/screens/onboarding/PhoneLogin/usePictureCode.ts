import { useCallback, useEffect, useRef, useState } from 'react';
import { api } from '../../../services/api';

/** The picture whose letters the member types before a code is sent; a number of its own has a picture of its own. */
export function usePictureCode(phone: string, isValidPhone: boolean) {
  const [imageSrc, setImageSrc] = useState('');
  const [imageCode, setImageCode] = useState('');
  const newest = useRef(0);

  const load = useCallback(async () => {
    const request = ++newest.current;
    const { data } = await api.getImgAuthCode({ PhoneNumber: phone }).catch(() => ({ data: '' }));
    // The server knows only the picture that was asked for last.
    if (data && request === newest.current) setImageSrc(data);
  }, [phone]);

  useEffect(() => {
    newest.current++;
    setImageSrc('');
    if (isValidPhone) void load();
    else setImageCode('');
  }, [isValidPhone, load]);

  return { imageSrc, imageCode, setImageCode, load };
}
