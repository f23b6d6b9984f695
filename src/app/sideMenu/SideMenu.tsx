import { useEffect, useState } from 'react';
import { LayoutAnimation, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import type { Page } from '#/app/pages/Page';
import { FetchLoadingMenuItem } from '#/app/sideMenu/FetchLoadingMenuItem';
import { IntercomContentModal } from '#/app/sideMenu/IntercomContentModal';
import { openPage } from '#/app/sideMenu/openPage';
import { SideMenuItem } from '#/app/sideMenu/SideMenuItem';
import type { MenuEntry, MenuRow } from '#/app/sideMenu/sections';
import { managerSections, tenantSections, visibleEntries } from '#/app/sideMenu/sections';
import type { RootState } from '#/app/store';
import { userSelectors } from '#/auth/userSlice';
import { Colors } from '#/components/theme/Colors';
import { Logo } from '#/components/theme/Logo';
import { constants } from '#/core/constants';
import { UserModel } from '#/core/records/UserModel';
import { getText, strings } from '#/core/texts/strings';
import { backgroundFetchingSelectors } from '#/frame/backgroundFetching';
import { globalActions, globalSelectors } from '#/frame/globalSlice';
import { menuSelectors } from '#/frame/menu';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasImpliedConsent } from '#/frame/supportChat';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { supportChat } from '#/platform/supportChat';

/** The menu of both panels: what the server allows this user, as far as the page exists. */
export function SideMenu({ pages }: { pages: Page[] }) {
  const dispatch = useDispatch();
  const insets = useSafeAreaInsets();
  const menu = useSelector(menuSelectors.getMenu);
  const { profile: user, type } = useSelector(userSelectors.getCurrent);
  const selected = useSelector(globalSelectors.getSelectedMenu);
  const progress = useSelector(backgroundFetchingSelectors.progress);
  const isManagerInAtLeastOneProject = useSelector(
    ({ global }: RootState) => global.setIsManagerInAtLeastOneProject,
  );
  const isManager = type === constants.userType.MANAGER;
  const access = { menu, isManagerInAtLeastOneProject };
  const hasPage = (name: string) => pages.some((page) => page.name === name);
  const entries = visibleEntries(isManager ? managerSections : tenantSections, access, hasPage);
  const [firstEntry] = entries;

  const [openGroup, setOpenGroup] = useState<string | null>(
    NavigationManager.firstParentMenu ?? (firstEntry && 'rows' in firstEntry ? firstEntry.key : null),
  );
  const [openSubGroup, setOpenSubGroup] = useState<string | null>(null);
  const [isAskingConsent, setIsAskingConsent] = useState(false);

  const goToScreen = (route: string, page?: string) => {
    dispatch(globalActions.setMenu(route));
    if (hasPage(page ?? route)) openPage(page ?? route, page && route);
  };

  useEffect(() => {
    NavigationManager.sideMenu = { goToScreen };
    return () => {
      NavigationManager.sideMenu = null;
    };
  });

  useEffect(() => {
    dispatch(globalActions.setMenu(NavigationManager.firstMenu ?? pages[0]?.name ?? ''));
    supportChat.setBottomPadding(0);
  }, []);

  const chatUserId = user?.intercomUserId;
  useEffect(() => {
    if (!user || !chatUserId) return;
    const { intercomEmail, intercomUserHashiOS, intercomUserHashAndroid } = user;
    supportChat.identify({
      userId: chatUserId,
      email: intercomEmail ?? '',
      iosHash: intercomUserHashiOS,
      androidHash: intercomUserHashAndroid,
    });
  }, [chatUserId]);

  const contactSupport = async () => {
    NavigationManager.closeDrawer();
    const consent = await AsyncStorageService.getItem<boolean>('INTERCOM_CONTENT_ACCEPT');
    if (hasImpliedConsent(user) || consent?.data === true) supportChat.present();
    else setIsAskingConsent(true);
  };
  const answerConsent = async (isGiven: boolean) => {
    setIsAskingConsent(false);
    await AsyncStorageService.setItem('INTERCOM_CONTENT_ACCEPT', isGiven);
    if (isGiven) supportChat.present();
  };

  const isActive = ({ route, alias }: MenuRow) => selected === route || selected === alias;

  const draw = (entry: MenuEntry, depth = 0) => {
    const label = getText(`sideMenu.${entry.label}`) ?? '';
    if (!('rows' in entry))
      return (
        <SideMenuItem
          key={`${entry.page} ${entry.route}`}
          label={label}
          icon={entry.icon}
          depth={depth}
          active={isActive(entry)}
          onPress={() => goToScreen(entry.route, entry.page)}
        />
      );
    const [open, setOpen] = depth ? [openSubGroup, setOpenSubGroup] : [openGroup, setOpenGroup];
    const isOpen = open === entry.key;
    return (
      <View key={entry.key}>
        <SideMenuItem
          label={label}
          icon={entry.icon}
          depth={depth}
          isOpen={isOpen}
          onPress={() => {
            LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
            setOpen(isOpen ? null : entry.key);
          }}
        />
        {isOpen && entry.rows.map((row) => draw(row, depth + 1))}
      </View>
    );
  };

  const profileRow = (
    <SideMenuItem
      label={strings.sideMenu.profileSettings}
      iconText={UserModel.shortName(user?.name)}
      active={selected === 'Profile'}
      onPress={() => goToScreen('Profile')}
    />
  );

  return (
    <View
      style={{
        flex: 1,
        paddingTop: insets.top,
        paddingBottom: insets.bottom,
        backgroundColor: isManager ? Colors.governorBay : 'white',
      }}
    >
      <View style={{ height: 80, justifyContent: 'center' }}>
        <Logo height={34} color={isManager ? 'white' : Colors.mountainMeadow} />
      </View>
      <ScrollView>
        {(isManager || menu.tickets.displayList) && <FetchLoadingMenuItem progress={progress} />}
        {entries.map((entry) => draw(entry))}
        {user?.isShowIntercom && (
          <SideMenuItem label={strings.sideMenu.contactSupport} icon="lifebuoy" onPress={contactSupport} />
        )}
        {!isManager && profileRow}
      </ScrollView>
      {isManager && <View style={{ paddingVertical: 8 }}>{profileRow}</View>}
      {isAskingConsent && (
        <IntercomContentModal
          lng={user?.language ?? 'en'}
          onAgree={() => answerConsent(true)}
          onDisagree={() => answerConsent(false)}
        />
      )}
    </View>
  );
}
