import { useState } from 'react';
import { useSelector } from 'react-redux';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasImpliedConsent } from '#/frame/supportChat';
import { userSelectors } from '#/frame/user';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { supportChat } from '#/platform/supportChat';
import { IntercomContentModal } from './IntercomContentModal';
import { SideMenuItem } from './SideMenuItem';

/** Opens the support chat, for those who have it. Some are asked for their consent first. */
export function ContactSupport() {
  'use no memo'; // The label follows the language.
  const { profile: user } = useSelector(userSelectors.getCurrent);
  const [isAsking, setIsAsking] = useState(false);
  if (!supportChat.isOffered || !user?.isShowIntercom) return null;

  const open = async () => {
    NavigationManager.closeDrawer();
    const consent = await AsyncStorageService.getItem<boolean>('INTERCOM_CONTENT_ACCEPT');
    if (hasImpliedConsent(user) || consent?.data === true) supportChat.present();
    else setIsAsking(true);
  };
  const answer = async (isGiven: boolean) => {
    setIsAsking(false);
    // A full phone asks again.
    await AsyncStorageService.setItem('INTERCOM_CONTENT_ACCEPT', isGiven).catch(() => {});
    if (isGiven) supportChat.present();
  };
  return (
    <>
      <SideMenuItem label={strings.sideMenu.contactSupport} icon="lifebuoy" onPress={open} />
      {isAsking && <IntercomContentModal lng={user.language ?? 'en'} onAnswer={answer} />}
    </>
  );
}
