import type { ReactNode } from 'react';
import { Suspense, useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TabBar } from 'react-native-tab-view';
import { useSelector } from 'react-redux';
import { Spinner } from '#/components/loading/Spinner';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
import { useAppTheme } from '#/components/theme/theme';
import { globalSelectors } from '#/frame/globalSlice';
import { BackButton } from './BackButton';
import { TitleBand } from './TitleBand';

interface Tab {
  name: string;
  title: string;
  /** Scrolls with the page: a list in it takes `scrollEnabled={false}`. */
  content: ReactNode;
  /** Floats over the content, at the bottom right. */
  button?: ReactNode;
}

type Props = {
  title: string;
  subTitle?: string | null;
  /** Scrolls away: a picture, as a rule. */
  top: ReactNode;
  /** Stands under the title until the page is scrolled. */
  facts?: ReactNode;
  /** Buttons over the top right corner, as long as the picture shows. */
  actions?: ReactNode;
  tabs: Tab[];
  /** Stands in place of the tabs: `!unit.data && <NotLoaded {...unit} />`. */
  notLoaded?: ReactNode;
  /** The page's own: `screen` in its parameters names the tab that shows first. */
  route: { params?: { screen?: string } };
};

const TITLE_HEIGHT = 64;
const TAB_BAR_HEIGHT = 48;
const TAB_WIDTH = 120;

/** The page of a place: its picture and title, which shrink to a bar as the page scrolls, above tabs. */
export function CollapsingPage({
  title,
  subTitle,
  top,
  facts,
  actions,
  tabs,
  notLoaded,
  route: { params },
}: Props) {
  const { primary } = useAppTheme().colors;
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // Without a connection the banner stands above the page and keeps clear of the phone's own bar.
  const paddingTop = useSelector(globalSelectors.isConnected) ? insets.top : 0;
  const [pageHeight, setPageHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [isCollapsed, setIsCollapsed] = useState(false);
  const [opened, setOpened] = useState({ params, name: params?.screen });
  const [position] = useState(() => new Animated.Value(0));
  const scroller = useRef<ScrollViewInstance>(null);

  // Another way into the open page may name another tab.
  if (opened.params !== params) setOpened({ params, name: params?.screen ?? opened.name });
  const index = Math.max(
    0,
    tabs.findIndex(({ name }) => name === opened.name),
  );
  const tab = tabs[index];
  useEffect(() => position.setValue(index), [index]);

  /** From here on only the bar and the tabs are left of the header. */
  const collapsedAt = headerHeight - TITLE_HEIGHT;

  function open(name: string) {
    setOpened({ params, name });
    // Each tab begins at its top; the header stays as it is.
    if (isCollapsed) scroller.current?.scrollTo({ y: collapsedAt, animated: false });
  }

  const colors = isCollapsed
    ? { background: primary, active: 'white', inactive: 'white' }
    : { background: 'white', active: primary, inactive: Colors.MONO_2 };

  // Where not all fit, the edge cuts one in two, which shows that there are more.
  const tabWidth = tabs.length * TAB_WIDTH > width ? Math.max(TAB_WIDTH, width / 2.5) : TAB_WIDTH;

  return (
    <View style={{ flex: 1, paddingTop, backgroundColor: primary }}>
      <View style={styles.page} onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}>
        <ScrollView
          ref={scroller}
          stickyHeaderIndices={[1]}
          scrollEventThrottle={16}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          onScroll={({ nativeEvent }) => setIsCollapsed(nativeEvent.contentOffset.y >= collapsedAt)}
        >
          <View
            // The tabs begin higher up by as much as the bar will need above them: what lies there takes no taps.
            style={{ marginBottom: -TITLE_HEIGHT }}
            onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
          >
            {top}
            <TitleBand title={title} subTitle={subTitle} />
            {facts}
          </View>
          <View pointerEvents="box-none" style={{ paddingTop: TITLE_HEIGHT }}>
            {!notLoaded && (
              <TabBar
                scrollEnabled
                position={position}
                layout={{ width: 0, height: 0 }}
                navigationState={{ index, routes: tabs.map((one) => ({ key: one.name, title: one.title })) }}
                jumpTo={open}
                activeColor={colors.active}
                inactiveColor={colors.inactive}
                style={{ height: TAB_BAR_HEIGHT, backgroundColor: colors.background }}
                tabStyle={{ width: 'auto', minWidth: tabWidth }}
                indicatorStyle={{ height: 2, backgroundColor: colors.active }}
                options={Object.fromEntries(tabs.map(({ name }) => [name, { labelStyle: styles.label }]))}
              />
            )}
          </View>
          <View style={{ minHeight: pageHeight - TITLE_HEIGHT - TAB_BAR_HEIGHT }}>
            {notLoaded || <Suspense fallback={<Spinner style={{ margin: 30 }} />}>{tab?.content}</Suspense>}
          </View>
        </ScrollView>

        {isCollapsed && (
          <View style={[styles.bar, { backgroundColor: primary }]}>
            <TitleBand isBar title={title} subTitle={subTitle} />
          </View>
        )}
        <View pointerEvents="box-none" style={styles.controls}>
          <BackButton isPlain={isCollapsed} />
          {!isCollapsed && actions}
        </View>
        {!notLoaded && tab?.button && (
          <View style={[styles.button, { bottom: 20 + insets.bottom }]}>{tab.button}</View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.warmerGrey },
  label: { fontFamily: Fonts.MuktaMahee.Bold, fontSize: 16 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, height: TITLE_HEIGHT },
  controls: {
    position: 'absolute',
    top: 10,
    left: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  button: { position: 'absolute', right: 20 },
});
