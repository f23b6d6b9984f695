import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { authActions } from '#/auth/authSlice';
import { useLoader } from '#/frame/loader';
import { checkAccess } from '#/network/credentials';

/** Shown while the start finds out who is signed in. */
export function Loading() {
  const dispatch = useDispatch();
  const loader = useLoader();

  useEffect(() => {
    dispatch(authActions.initApp({ loader }));
    // Whoever is signed in needs the panel next: its code comes while the device's storage is read.
    checkAccess()
      .then(async (isSignedIn) => {
        if (isSignedIn) await import('./panel/Panel');
      })
      .catch(() => {});
  }, []);

  return (
    <View style={styles.screen}>
      <Image source={require('../../assets/images/screen.png')} style={styles.picture} resizeMode="contain" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#2E31A4' },
  picture: { width: 250, height: 100 },
});
