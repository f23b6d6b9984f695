import { ScrollView, View } from 'react-native';
import { Avatar, Divider, Portal, TouchableRipple } from 'react-native-paper';
import { useDispatch, useSelector } from 'react-redux';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { useLoader } from '#/frame/loader';
import { authActions, authSelectors } from './authSlice';

/** Asks as whom to log in, when a login name belongs to several users. */
export function MultiUserSelection() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { username = '', users = [], token = '' } = useSelector(authSelectors.getMultiUser);
  const cancel = () => dispatch(authActions.setMultiUserSelection());

  return (
    <Portal>
      <Dialog visible={users.length > 1} onDismiss={cancel}>
        <Dialog.Title>{strings.login.chooseAccount}</Dialog.Title>
        <Dialog.ScrollArea style={{ maxHeight: 340, paddingHorizontal: 0 }}>
          <ScrollView>
            {users.map(({ userId, name, displayRole, lastName }, index) => (
              <View key={userId}>
                {index > 0 && <Divider />}
                <TouchableRipple
                  role="button"
                  accessibilityLabel={`${name}, ${displayRole}`}
                  onPress={() => dispatch(authActions.loginAs({ username, userId, token, loader }))}
                >
                  <View
                    style={{
                      flexDirection: 'row',
                      alignItems: 'center',
                      paddingHorizontal: 20,
                      paddingVertical: 8,
                    }}
                  >
                    <Avatar.Text
                      size={44}
                      label={(lastName || name || '?')[0].toUpperCase()}
                      color="white"
                      style={{ backgroundColor: Colors.indigo }}
                    />
                    <View style={{ flex: 1, marginLeft: 15 }}>
                      <Text numberOfLines={1} style={{ fontSize: 18 }}>
                        {name}
                      </Text>
                      <Text style={{ color: Colors.MONO_2 }}>{displayRole}</Text>
                    </View>
                  </View>
                </TouchableRipple>
              </View>
            ))}
          </ScrollView>
        </Dialog.ScrollArea>
        <Dialog.Actions>
          <DialogButton onPress={cancel}>{strings.select.cancel}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
