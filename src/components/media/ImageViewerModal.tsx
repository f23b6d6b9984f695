import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';
import { FlatList, Modal, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Icon } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconBtn } from '#/components/buttons/IconBtn';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { onBackPress } from '#/platform/backPress';
import { ZoomableImage } from './ZoomableImage';

/** One picture; without an address a file's icon stands for it. */
export type ViewerImage = { url?: string | null };

type Props = {
  visible: boolean;
  imageUrls: ViewerImage[];
  /** Of the picture shown first. */
  index?: number;
  onCancel: () => void;
  renderFooter?: (index: number) => ReactNode;
  /** Draws every picture in its own way. */
  defaultImageRender?: () => ReactNode;
};

/** Keeps white controls in sight over a white picture. */
const shade = 'rgba(0, 0, 0, 0.5)';

/** Pictures over the whole screen, one a page; a pull down closes them. */
export function ImageViewerModal({ visible, ...props }: Props) {
  if (!visible) return null;
  return (
    <Modal visible transparent animationType="fade" onRequestClose={props.onCancel}>
      <GestureHandlerRootView style={{ flex: 1, backgroundColor: 'black' }}>
        <Gallery {...props} />
      </GestureHandlerRootView>
    </Modal>
  );
}

function Gallery({
  imageUrls,
  index = 0,
  onCancel,
  renderFooter,
  defaultImageRender,
}: Omit<Props, 'visible'>) {
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [page, setPage] = useState(index);
  const [isZoomed, setIsZoomed] = useState(false);
  const [start, setStart] = useState({ width, index });
  const move = (next: number) => setPage(Math.min(imageUrls.length - 1, Math.max(0, next)));

  // A turned screen starts the list anew: on the same page, with the whole picture.
  if (start.width !== width) {
    setStart({ width, index: page });
    setIsZoomed(false);
  }

  // In browsers; phones tell the modal itself.
  useEffect(
    () =>
      onBackPress(() => {
        onCancel();
        return true;
      }),
    [onCancel],
  );

  return (
    <>
      <FlatList
        key={start.width}
        horizontal
        pagingEnabled
        // The picture in sight doesn't wait for twenty others: only its neighbours load ahead.
        initialNumToRender={1}
        windowSize={3}
        scrollEnabled={!isZoomed}
        data={imageUrls}
        keyExtractor={(_item, position) => String(position)}
        initialScrollIndex={start.index}
        getItemLayout={(_data, position) => ({ length: width, offset: width * position, index: position })}
        showsHorizontalScrollIndicator={false}
        onScroll={({ nativeEvent }) => move(Math.round(nativeEvent.contentOffset.x / width))}
        scrollEventThrottle={50}
        renderItem={({ item: { url } }) => (
          <View style={{ width, height, alignItems: 'center', justifyContent: 'center' }}>
            {defaultImageRender?.() ??
              (url ? (
                <ZoomableImage uri={url} isZoomed={isZoomed} onZoom={setIsZoomed} onPullDown={onCancel} />
              ) : (
                <Icon source="file-outline" size={width / 2} color="white" />
              ))}
          </View>
        )}
      />
      <View
        style={{
          position: 'absolute',
          top: insets.top,
          left: 0,
          right: 0,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
        }}
      >
        <IconBtn
          icon="close"
          label={strings.common.Close}
          size={24}
          color="white"
          ground={shade}
          onPress={onCancel}
        />
        {imageUrls.length > 1 && (
          <Text
            style={{
              marginRight: 12,
              paddingHorizontal: 8,
              borderRadius: 11,
              overflow: 'hidden',
              backgroundColor: shade,
              color: 'white',
            }}
          >
            {`${page + 1} / ${imageUrls.length}`}
          </Text>
        )}
      </View>
      {renderFooter && (
        <View
          pointerEvents="none"
          style={{
            position: 'absolute',
            bottom: insets.bottom + 20,
            left: 20,
            right: 20,
            alignItems: 'center',
          }}
        >
          {renderFooter(page)}
        </View>
      )}
    </>
  );
}
