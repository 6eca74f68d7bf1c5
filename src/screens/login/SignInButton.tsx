import { observer } from 'mobx-react-lite';
import { Platform, StyleSheet } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { ButtonFilled } from '../../ui/ButtonFilled';
import { elevation } from '../../ui/elevation';

/** The way in that the platform offers. It stays busy until the user's data is there. */
export const SignInButton = observer(() => {
  const { authenticationStore } = useDependencies();
  const isApple = Platform.OS === 'ios';
  const { isLoading } = isApple
    ? authenticationStore.signInWithAppleRequest
    : authenticationStore.signInWithGoogleRequest;
  const isBusy = isLoading || authenticationStore.isRestoringSettings;
  const look = isApple ? appleLook : googleLook;
  return (
    <ButtonFilled
      {...look}
      label={Translations.application(isApple ? 'sign_in_with_apple' : 'sign_in_with_google')}
      onPress={isApple ? authenticationStore.signInWithApple : authenticationStore.signInWithGoogle}
      disabled={isBusy}
      loading={isBusy}
      fillColor="white"
      strokeColor="#484848"
      style={styles.button}
    />
  );
});

const googleLook = {
  image: require('../../resources/assets/images/common/google_logo.png'),
  imageStyle: { width: 17, height: 17 },
};
const appleLook = {
  image: require('../../resources/assets/images/common/apple_logo.png'),
  imageStyle: { width: 20, height: 20, bottom: 4 },
};

const styles = StyleSheet.create({
  button: { minWidth: 260, ...elevation(4) },
});
