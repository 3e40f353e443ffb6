import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { openScene } from '../navigations/navigation';
import { config } from '../services/config';
import { strings } from '../services/translations';
import { Pictures } from '../theme/morePictures';
import { createStyles } from '../theme/styleSheet';
import { Picture, type PictureProps } from './Picture/Picture';
import type { PictureAction } from './PicturePicker/pickPictures';
import { PressableOpacity } from './Pressable/PressableOpacity';
import { type Placeholder, useUploadedPicture } from './useUploadedPicture';
import { useHandle } from '../utils/useHandle';
import { whenFetched } from '../utils/whenFetched';

export interface InstitutionLogoHandle {
  /** Lets the member pick or take a new logo, and stores it. */
  pickUpImage(action: PictureAction): void;
}

interface Props {
  id?: string;
  logoFilename?: string;
  /** Without a version the institution has the default picture. */
  logoVersion?: string | number;
  /** The entry of the configuration that says where the logos are. */
  staticUrl?: keyof typeof config;
  defaultImg?: Placeholder;
  /** In place of opening the institution. */
  onPress?: (id?: string) => void;
  disabled?: boolean;
  logoStyle?: PictureProps['style'];
  logoContainerStyle?: StyleProp<ViewStyle>;
  /** Receives the form of a new logo once it is stored. */
  updateLogoData?: (form: FormData) => void;
  ref?: Ref<InstitutionLogoHandle>;
}

/** The logo of an institution. A tap opens the institution. */
export function InstitutionLogo({ id, logoFilename, logoVersion, staticUrl = 'staticGroupImageUrl', ...props }: Props) {
  const { defaultImg = Pictures.iconInstitution, onPress, disabled, updateLogoData } = props;
  const picture = useUploadedPicture(
    `${config[staticUrl]}${logoFilename}`,
    'v',
    logoFilename && logoVersion,
    defaultImg,
  );

  useHandle(props.ref, () => ({
    pickUpImage: (action) =>
      whenFetched(import('./PicturePicker/replaceStoredPicture'), ({ replaceLogo }) =>
        replaceLogo(action, id, updateLogoData),
      ),
  }));

  const press = () => {
    if (onPress) onPress(id);
    else if (id) openScene('groupDetail', { gId: id });
  };
  return (
    <PressableOpacity
      accessibilityRole="button"
      accessibilityLabel={strings('userInfo.institution')}
      disabled={disabled || (!onPress && !id)}
      hitSlop={7}
      style={props.logoContainerStyle}
      onPress={press}
    >
      <Picture {...picture} style={[styles.logo, props.logoStyle]} />
    </PressableOpacity>
  );
}

const styles = createStyles({ logo: { width: 30, height: 30, borderRadius: 4 } });
