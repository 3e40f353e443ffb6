import { QrCode } from '../../../app/components/QrCode';
import { Images } from '../../../app/theme/images';
import { Shown } from '../Shown';

const address = 'https://halvora.example/invite?id=5f0c3a9e&channel=face-to-face';

export default function QrCodes() {
  return (
    <>
      <Shown as="small">
        <QrCode value={address} size={74} />
      </Shown>
      <Shown as="with a logo">
        <QrCode value={address} size={200} logo={Images.login.logo} />
      </Shown>
    </>
  );
}
