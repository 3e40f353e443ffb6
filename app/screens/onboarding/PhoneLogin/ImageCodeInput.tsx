import { Text, View } from 'react-native';
import { LoginField } from '../../../components/Auth/LoginField';
import { loginStyles } from '../../../components/Auth/loginStyles';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { strings } from '../../../services/translations';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  imageSrc: string;
  /** The place of the picture then offers to load it. */
  isMissing: boolean;
  imageCode: string;
  isOptional: boolean;
  onChangeCode: (code: string) => void;
  onChangeImage: () => void;
}

/** The field for the letters of a picture. A tap on the picture asks for another. */
export const ImageCodeInput = ({ imageSrc, isMissing, imageCode, isOptional, onChangeCode, onChangeImage }: Props) => (
  <View style={loginStyles.authCodeContainer}>
    <View style={loginStyles.flexible}>
      <LoginField
        testID="login_image_code_input"
        value={imageCode}
        onChangeText={onChangeCode}
        placeholder={isOptional ? strings('login.optional_image_code') : strings('login.input_image_code')}
      />
    </View>
    {(isMissing || Boolean(imageSrc)) && (
      <PressableOpacity
        testID="login_image_code"
        accessibilityLabel={strings(isMissing ? 'login.load_image_code' : 'login.another_image_code')}
        style={styles.picture}
        onPress={onChangeImage}
      >
        {isMissing ? (
          <Text style={loginStyles.linkText}>{strings('login.load_image_code')}</Text>
        ) : (
          <Picture source={imageSrc} style={loginStyles.imageCode} />
        )}
      </PressableOpacity>
    )}
  </View>
);

const styles = createStyles({ picture: { width: 135, height: 50, alignItems: 'center', justifyContent: 'center' } });
