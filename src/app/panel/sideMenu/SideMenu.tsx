import { useDrawerStatus } from '@react-navigation/drawer';
import type { NavigationState, PartialState } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { Suspense, useEffect, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { Colors } from '#/components/theme/Colors';
import { Logo } from '#/components/theme/Logo';
import { constants } from '#/core/constants';
import { UserModel } from '#/core/records/UserModel';
import { getText, strings } from '#/core/texts/strings';
import { backgroundFetchingSelectors } from '#/frame/backgroundFetching';
import { menuSelectors } from '#/frame/menu';
import { userSelectors } from '#/frame/user';
import { supportChat } from '#/platform/supportChat';
import { ContactSupport } from './ContactSupport';
import { FetchLoadingMenuItem } from './FetchLoadingMenuItem';
import { openPage } from './openPage';
import { ROW_HEIGHT, SideMenuItem } from './SideMenuItem';
import type { MenuEntry } from './sections';
import { groupsOf, openingRows, pageOf } from './sections';

type OpenPage = {
  name: string;
  params?: object;
  state?: NavigationState | PartialState<NavigationState>;
};

/** The tab that shows of a page; before it was drawn the one that it opens at, if any is named. */
const openTab = ({ state, params }: OpenPage) =>
  state?.routes[state.index ?? 0]?.name ?? (params as { screen?: string } | undefined)?.screen;

type Props = {
  entries: MenuEntry[];
  /** Its row is marked. */
  openPage: OpenPage;
  /** What features add below the rows. */
  pieces: ComponentType[];
};

/** The menu of both panels, with the entries that this user may see. */
export function SideMenu({ entries, openPage: page, pieces }: Props) {
  'use no memo'; // The labels follow the language.
  const insets = useSafeAreaInsets();
  const menu = useSelector(menuSelectors.getMenu);
  const { profile: user, type } = useSelector(userSelectors.getCurrent);
  const progress = useSelector(backgroundFetchingSelectors.progress);
  const isManager = type === constants.userType.MANAGER;
  const isShown = useDrawerStatus() === 'open';

  const ofPage = openingRows(entries).filter((row) => pageOf(row) === page.name);
  const selected = ofPage.find(({ route }) => route === openTab(page)) ?? ofPage[0];

  /** The key of the open group, and that of the open one inside a group. */
  const [open, setOpen] = useState<string[]>([]);

  const goToScreen = (route: string, holder?: string) => openPage(holder ?? route, holder && route);

  useEffect(() => {
    supportChat.setBottomPadding(0);
  }, []);
  useEffect(() => setOpen(selected ? groupsOf(entries, selected) : []), [selected]);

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

  const heightOf = (rows: MenuEntry[]): number =>
    rows.reduce(
      (height, row) =>
        height + ROW_HEIGHT + ('rows' in row && open.includes(row.key) ? heightOf(row.rows) : 0),
      0,
    );

  const draw = (entry: MenuEntry, depth = 0, isVisible = true) => {
    const label = getText(`sideMenu.${entry.label}`) ?? '';
    if (!('rows' in entry))
      return (
        <SideMenuItem
          key={`${entry.page} ${entry.route}`}
          label={label}
          icon={entry.icon}
          depth={depth}
          active={selected?.route === entry.route && selected.page === entry.page}
          onPress={isVisible ? () => goToScreen(entry.route, entry.page) : undefined}
        />
      );
    const isOpen = open.includes(entry.key);
    const toggle = () => setOpen([...open.slice(0, depth), ...(isOpen ? [] : [entry.key])]);
    return (
      <View key={entry.key}>
        <SideMenuItem
          label={label}
          icon={entry.icon}
          depth={depth}
          isOpen={isOpen}
          onPress={isVisible ? toggle : undefined}
        />
        <Animated.View
          aria-hidden={!isOpen}
          style={[styles.group, { height: isOpen ? heightOf(entry.rows) : 0 }]}
        >
          {entry.rows.map((row) => draw(row, depth + 1, isVisible && isOpen))}
        </Animated.View>
      </View>
    );
  };

  const isPinned = (entry: MenuEntry) => 'isPinned' in entry;
  const profileRow = (
    <SideMenuItem
      label={strings.sideMenu.profileSettings}
      iconText={UserModel.shortName(user?.name)}
      active={page.name === 'Profile'}
      onPress={() => goToScreen('Profile')}
    />
  );

  return (
    <View
      role="navigation"
      style={[
        {
          flex: 1,
          paddingTop: insets.top,
          paddingBottom: insets.bottom,
          backgroundColor: isManager ? Colors.governorBay : 'white',
        },
        !isShown && styles.closed,
      ]}
    >
      {isShown && !isManager && <StatusBar barStyle="dark-content" />}
      <View style={styles.logo}>
        <Logo height={34} color={isManager ? 'white' : Colors.mountainMeadow} />
      </View>
      <ScrollView contentContainerStyle={styles.scroll}>
        {(isManager || menu.tickets.displayList) && (
          <FetchLoadingMenuItem progress={progress} isInSight={isShown} />
        )}
        {entries.filter((entry) => !isPinned(entry)).map((entry) => draw(entry))}
        <ContactSupport />
        {!isManager && profileRow}
      </ScrollView>
      {isManager && (
        <View style={styles.pinned}>
          {entries.filter(isPinned).map((entry) => draw(entry))}
          {profileRow}
        </View>
      )}
      <Suspense>
        {pieces.map((Piece, index) => (
          <Piece key={index} />
        ))}
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({
  /** In browsers Tab would lead through every row out of sight. Phones skip them by themselves. */
  closed: { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '300ms' } as object,
  logo: { height: 70, justifyContent: 'center' },
  scroll: { paddingBottom: 16 },
  group: { overflow: 'hidden', transitionProperty: 'height', transitionDuration: 250 } as object,
  pinned: { paddingVertical: 8, borderTopWidth: 1, borderTopColor: 'rgba(255, 255, 255, 0.15)' },
});
