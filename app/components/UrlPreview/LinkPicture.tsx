import { useEffect, useState } from 'react';
import { POSTFIX } from '../../services/constants/uploads';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';
import { SvgImage } from '../SvgImage';
import { timeout_request } from './timeoutRequest';

const PROBE_TIME = 30_000;
const SHORTEST = 6;

/** Stored with a post whose page has no picture. */
export const NO_PICTURE = '@PIMAGES/Icons/link_icon_news.png';

const isNoPicture = (address: string) =>
  address.includes('@PIMAGES') || address.length < SHORTEST || address.includes('/favicon.ico');

const withScheme = (address: string) => (address.includes('://') ? address : `https://${address.replace(/^\/+/, '')}`);

const isVector = (address: string) => address.slice(address.lastIndexOf('.')).toLowerCase() === POSTFIX.SVG;

/** Addresses of other kinds than the web's may lead nowhere; they are tried before they are shown. */
function useAnswer(address: string) {
  const isWeb = /^https?:/i.test(address) || address.includes('?');
  const [answer, setAnswer] = useState<{ address: string; isGood: boolean }>();
  useEffect(() => {
    if (isWeb) return;
    let isCurrent = true;
    void timeout_request(address, { method: 'GET' }, PROBE_TIME).then(({ code }) => {
      if (isCurrent) setAnswer({ address, isGood: code === 0 });
    });
    return () => {
      isCurrent = false;
    };
  }, [address, isWeb]);
  if (isWeb) return true;
  return answer?.address === address ? answer.isGood : undefined;
}

function ForeignPicture({ address, style }: { address: string; style: PictureProps['style'] }) {
  const [failed, setFailed] = useState<string>();
  const isGood = useAnswer(address);
  if (isGood === undefined) return null;
  if (!isGood || failed === address) return <Picture source={Images.common.link_icon_news} style={style} />;
  const View = isVector(address) ? SvgImage : Picture;
  return <View source={{ uri: address }} contentFit="cover" style={style} onError={() => setFailed(address)} />;
}

/** The small picture beside a link's title. What a foreign page names is only ever drawn, never run. */
export function LinkPicture({ address, style }: { address?: string; style?: PictureProps['style'] }) {
  const shape = [styles.picture, style];
  if (!address) return null;
  if (isNoPicture(address)) return <Picture source={Images.common.link_icon_news} style={shape} />;
  return <ForeignPicture address={withScheme(address)} style={shape} />;
}

const styles = createStyles({ picture: { width: 67, height: 50 } });
