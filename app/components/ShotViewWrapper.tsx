import { type ComponentType, type Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { savePicture } from '../platform/photoLibrary';
import { writePicture } from '../platform/pictureFile';
import { captureView } from '../platform/viewCapture';
import { strings } from '../services/translations';
import { createStyles } from '../theme/styleSheet';
import { showError, showRootToast } from '../utils/rootToast';
import { useHandle, useLastingRef } from '../utils/useHandle';
import { CapturableView } from './Picture/CapturableView';

export interface ShotViewHandle {
  /** Puts the picture into the phone's photos and tells the member how that went. */
  saveLocal(): Promise<void>;
  /** `capture` gives the picture itself, as a PNG in base64 text. */
  shotRef: { capture(): Promise<string> };
}

interface ShotViewProps {
  shotViewContainer?: StyleProp<ViewStyle>;
  ref?: Ref<ShotViewHandle>;
}

/** Lets a component be kept or shared as a picture of what it shows. */
export function ShotViewWrapper<Props extends object>(Component: ComponentType<Props>) {
  return function ShotView({ ref, ...props }: Props & ShotViewProps) {
    const view = useLastingRef<View>();

    useHandle(ref, () => {
      const capture = () => captureView(view.current!);
      const saveLocal = async () => {
        try {
          const isSaved = await savePicture(writePicture(await capture(), String(Date.now())));
          if (isSaved) showRootToast(strings('message.download_img_success'));
        } catch (error) {
          showError(error);
        }
      };
      return { saveLocal, shotRef: { capture } };
    });

    return (
      <CapturableView ref={view} style={[styles.container, props.shotViewContainer]}>
        <Component {...(props as unknown as Props)} />
      </CapturableView>
    );
  };
}

const styles = createStyles({
  container: { shadowOffset: { width: 0, height: 4 }, shadowColor: '$shadowColorD8E', shadowOpacity: 0.4 },
});
