import type { DrawerScreenProps } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from 'react-native-paper';
import { useDispatch, useSelector } from 'react-redux';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { RoundButton } from '#/components/buttons/RoundButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { DatePicker } from '#/components/dates/DatePicker';
import { MultilineInput } from '#/components/inputs/MultilineInput';
import { SelectButton } from '#/components/pickOne/SelectButton';
import { CheckBoxDialog } from '#/components/pickSeveral/CheckBoxDialog';
import { CheckBoxItem } from '#/components/switches/CheckBoxItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { formatPhoneNumber, getLanguageInOwnLanguage } from '#/core/formats';
import type { User } from '#/core/records/UserModel';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { userSelectors } from '#/frame/user';
import { appVersion } from '#/platform/device';
import { showAlert } from '#/platform/dialogs';
import { signOutOfGoogle } from '#/platform/googleSignIn';
import { subscribeToPushReceived } from '#/platform/push';
import { supportChat } from '#/platform/supportChat';
import { AuthService } from './AuthService';
import { authActions } from './authSlice';
import { LogoutDialog } from './LogoutDialog';
import { openPrivacyPage } from './openPrivacyPage';
import { SwitchOption } from './SwitchOption';
import { userActions } from './userActions';

/** The fields of the profile that hold the channels, by the value of their check box. */
const channels = {
  email: 'notificationOptionsEmail',
  sms: 'notificationOptionsSms',
  voice: 'notificationOptionsVoice',
  push: 'pushNotification',
} as const;
type Channel = keyof typeof channels;

const yesOrNo = [
  ...Object.values(channels),
  'contact24Hours',
  'isReceiveProductNewsLetters',
  'isReceiveOffers',
] as const;

/** The profile as the page shows it and a save sends it: the server tells null of what never had a value. */
const complete = (profile: User): User => ({
  ...profile,
  ...Object.fromEntries(yesOrNo.map((field) => [field, !!profile[field]])),
  notifyFrom: profile.notifyFrom ?? 0,
  notifyTo: profile.notifyTo ?? 0,
});

/** What was changed here stands in the route: a change of language draws the page anew. */
type Props = DrawerScreenProps<{ Profile: Partial<User> | undefined }>;

/** Who the user is, how the company reaches them, and the way out. */
export default function ProfileSettings(props: Props) {
  const user = useSelector(userSelectors.getCurrent).profile;
  return user && <Profile user={user} {...props} />;
}

function Profile({ user, navigation, route }: Props & { user: User }) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { primary } = useAppTheme().colors;
  const isSyncing = !useSelector(globalSelectors.isActionQueueEmpty);
  const [error, setError] = useState('');
  const [isLeaving, setIsLeaving] = useState(false);
  const texts = strings.profileSettings.row;
  const profile = complete({ ...user, ...route.params });
  const { contact24Hours = false, notifyFrom, notifyTo } = profile;
  const isManager = UserModel.isManager(user.type);

  useEffect(() => subscribeToPushReceived(({ Title, Body }) => showAlert(Title, Body)), []);

  const change = (fields: Partial<User>) => {
    navigation.setParams(fields);
    setError('');
  };

  const save = () => {
    if (!contact24Hours && notifyTo <= notifyFrom) return setError(texts.notificationHoursError);
    const switchLanguage = profile.language !== user.language;
    if (switchLanguage) supportChat.setLanguage(profile.language);
    const forTenant = UserModel.isTenant(user.type);
    dispatch(userActions.updateUserProfile({ user: profile, forTenant, switchLanguage, loader }));
  };

  const leave = () => {
    setIsLeaving(false);
    dispatch(authActions.disconnect({ loader }));
    signOutOfGoogle().catch(() => {});
  };

  const options = strings.ticketChat.notificationDialog.options;
  const names = {
    email: options.email,
    sms: options.sms,
    voice: options.voice,
    push: options.pushNotifications,
  };
  const offered = (Object.keys(channels) as Channel[]).filter((channel) => channel !== 'push' || isManager);
  const ticked = (Object.keys(channels) as Channel[]).filter((channel) => profile[channels[channel]]);

  const subtitle = (text: string) => (
    <Text style={{ fontWeight: '600', color: Colors.MONO_1, marginTop: 20, marginBottom: 5 }}>{text}</Text>
  );

  return (
    <ScrollView>
      <GenericCard title={texts.general}>
        {(
          [
            ['firstName', texts.firstName],
            ['lastName', texts.lastName],
            ['email', texts.email],
            ['mobileNumber', texts.phone],
          ] as const
        ).map(([field, placeholder]) => (
          <MultilineInput
            key={field}
            isMultiline={false}
            isEnabled={false}
            value={field === 'mobileNumber' ? formatPhoneNumber(user[field] ?? '') : user[field]}
            placeholder={placeholder}
            label={placeholder}
          />
        ))}
        <View style={{ marginTop: 10 }}>
          <SelectButton
            mode="select"
            title={texts.selectYouLanguage}
            placeholder={texts.language}
            value={getLanguageInOwnLanguage(profile.language)}
            options={UserModel.USER_LANGUAGE_OPTIONS()}
            onValueChange={(language) => change({ language })}
          />
        </View>
      </GenericCard>

      <GenericCard title={texts.notifications}>
        {subtitle(texts.updateMeBy)}
        <CheckBoxDialog
          noDialog
          withSubTitle
          isLargeText
          options={offered.map((value) => ({
            value,
            name: { title: names[value].title, subTitle: names[value].subTitle },
          }))}
          selectedOptions={ticked}
          isVisible
          onSelectedOptionsChange={(values) =>
            change(
              Object.fromEntries(offered.map((channel) => [channels[channel], values.includes(channel)])),
            )
          }
        />
        {subtitle(texts.notifyHours)}
        <CheckBoxItem
          isLargeText
          option={{ value: 'anytime', name: texts.notifyMeAnytime }}
          isChecked={contact24Hours}
          callBackHandler={() => change({ contact24Hours: !contact24Hours })}
        />
        <View style={{ flexDirection: 'row', gap: 15 }}>
          <View style={{ flex: 1 }}>
            <DatePicker
              mode="time"
              formTitle={texts.from}
              value={notifyFrom}
              disabled={contact24Hours}
              onValueChange={(time) => change({ notifyFrom: time })}
            />
          </View>
          <View style={{ flex: 1 }}>
            <DatePicker
              mode="time"
              formTitle={texts.to}
              value={notifyTo}
              disabled={contact24Hours}
              onValueChange={(time) => change({ notifyTo: time })}
            />
          </View>
        </View>
        {subtitle(texts.otherNotificationSettings)}
        <SwitchOption
          value={profile.isReceiveProductNewsLetters!}
          onChange={(value) => change({ isReceiveProductNewsLetters: value })}
          content={texts.receiveProductUpdateNewsLetter}
        />
        <SwitchOption
          value={profile.isReceiveOffers!}
          onChange={(value) => change({ isReceiveOffers: value })}
          content={texts.receiveHelpfulTipsAndExclusiveOffers}
        />
        {user.geolocationUserSetting?.forceTracking && (
          <Text style={{ color: Colors.label, marginTop: 10 }}>
            {strings.common.profileLocationTrackingTips}
          </Text>
        )}
        <Text
          role="link"
          onPress={() => openPrivacyPage(profile.language)}
          style={{ color: Colors.governorBay, marginTop: 15 }}
        >
          {strings.common.TermsAndPrivacy}
        </Text>
        {!!error && (
          <Text accessibilityLiveRegion="polite" style={{ color: Colors.error, fontSize: 13, marginTop: 10 }}>
            {error}
          </Text>
        )}
        <Button
          mode="contained"
          uppercase={false}
          onPress={save}
          labelStyle={{ color: 'white', fontSize: 16, letterSpacing: 0 }}
          style={{ marginTop: 15, elevation: 0, backgroundColor: primary }}
        >
          {texts.save}
        </Button>
        {UserModel.isInternalUser(user.email) && (
          <PrimaryButton
            title="Test Push notification"
            onPress={() => AuthService.sendTestPushNotification().catch(() => {})}
          />
        )}
      </GenericCard>

      <GenericCard title={strings.profileSettings.appVersion} isLast>
        <Text>{`v ${appVersion}`}</Text>
      </GenericCard>
      <RoundButton
        title={strings.sideMenu.disconnect}
        mode="contained"
        onPress={() => (isSyncing ? setIsLeaving(true) : leave())}
        labelStyle={{ color: 'white', fontSize: 16 }}
        style={{ margin: 20, elevation: 0, backgroundColor: primary }}
      />
      <LogoutDialog visible={isLeaving} onConfirm={leave} onCancel={() => setIsLeaving(false)} />
    </ScrollView>
  );
}
