import { useState } from 'react';
import { OSS_AVATAR_SMALL } from '../services/constants/uploads';
import type { PictureProps } from './Picture/Picture';

export type Placeholder = PictureProps['placeholder'];

/**
 * What a `Picture` needs to show a small uploaded picture. A new picture has the same address as the old one, so the
 * version is added to it. The placeholder is shown without a version, and when nothing can be loaded.
 */
export function useUploadedPicture(
  address: string,
  versionKey: 't' | 'v',
  version: string | number | undefined,
  placeholder: Placeholder,
) {
  const [first] = useState({ address, version });
  const [failed, setFailed] = useState<string>();
  const query = [OSS_AVATAR_SMALL, `${versionKey}=${version}`];
  // The address of a picture that changed while it was shown names the version first.
  if (address !== first.address || version !== first.version) query.reverse();
  const source = `${address}?${query.join('&')}`;
  return {
    source: version && source !== failed ? source : placeholder,
    placeholder,
    placeholderContentFit: 'contain',
    onError: () => setFailed(source),
  } as const;
}
