import { useState } from 'react';
import { CommonButton } from '../../../app/components/button/CommonButton';
import { RootToast } from '../../../app/components/Toast/RootToast';
import { RootToaster } from '../../../app/components/Toast/RootToaster';
import { strings } from '../../../app/services/translations';
import { displayError, toast as toastSlice, type ToastState } from '../../../app/state/shell/toastSlice';
import { ThemeColors } from '../../../app/theme/palette';
import { Shown } from '../Shown';

const empty = toastSlice(undefined, { type: 'none' });

export default function Toasts() {
  const [message, setMessage] = useState<ToastState>(empty);
  const toasts = {
    bottom: () => RootToast.show(strings('common.image_picker_alert_desc', { type: 'camera' }), { duration: 5000 }),
    error: () => RootToast.show(strings('common.notnetwork_text'), { error: true, position: 'top', duration: 5000 }),
    pill: () =>
      RootToast.show(strings('feeds.content_updated'), {
        position: 90,
        duration: 5000,
        shadow: false,
        backgroundColor: ThemeColors.theme,
        textColor: '#fff',
        containerStyle: { height: 28, borderRadius: 14, paddingVertical: 0, width: 180 },
      }),
    banner: () => {
      setMessage(toastSlice(empty, displayError(strings('common.notnetwork_text'))));
      setTimeout(() => setMessage(toastSlice(empty, displayError('The second of the queue'))), 100);
    },
  };
  return (
    <>
      <RootToaster message={message} onHidden={() => setMessage(empty)} />
      {Object.entries(toasts).map(([name, show]) => (
        <Shown key={name} as={name}>
          <CommonButton testID={name} onPress={show}>
            {name}
          </CommonButton>
        </Shown>
      ))}
    </>
  );
}
