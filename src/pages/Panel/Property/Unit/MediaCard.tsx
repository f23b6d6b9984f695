import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { useDispatch, useSelector } from 'react-redux';
import { Card } from '#/components/cards/Card';
import { DocumentItem } from '#/components/media/DocumentItem';
import { HorizontalList } from '#/components/media/HorizontalList';
import { Thumbnail } from '#/components/media/Thumbnail';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { documentsActions } from '#/frame/documents';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { openURL } from '#/platform/links';
import type { UnitJson } from '../Unit';

/** The videos, the floor plan and the virtual tour of a space. Its pictures stand at the top of the page. */
export function MediaCard({ unit }: { unit: UnitJson }) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const labels = strings.mediaCard;
  const { youtubeId, videoUrl, videoFileName, videoType, planUrl, planFileName, virtualTourUrl } = unit;
  const openFile = (url: string, fileName: string) =>
    dispatch(documentsActions.openFile({ url, fileName }, loader));

  const videos = [
    youtubeId && {
      icon: 'youtube',
      name: 'YouTube',
      isFeatured: videoType === 'Youtube',
      open: () => openURL(`https://www.youtube.com/watch?v=${encodeURIComponent(youtubeId)}`),
    },
    videoUrl && {
      icon: 'file-video-outline',
      name: videoFileName,
      isFeatured: videoType === 'Html5',
      open: () => openFile(videoUrl, videoFileName),
    },
  ].filter(Boolean);

  const content = () => (
    <>
      <HorizontalList
        title={labels.videos.title}
        data={videos}
        renderItem={({ item: { icon, name, isFeatured, open } }) => (
          <Thumbnail fileName={name} isFeatured={isFeatured} disabled={!isConnected} onPress={open}>
            <Icon source={icon} size={48} color={Colors.MONO_2} />
          </Thumbnail>
        )}
      />
      {!!planUrl && (
        <>
          <Text style={{ fontSize: 17, marginTop: 5 }}>{labels.unitFloorPlan.title}</Text>
          <DocumentItem
            isCard
            isShort
            isTitleRegular
            document={{ fileName: planFileName }}
            enableDownload={isConnected}
            callBackHandler={() => openFile(planUrl, planFileName)}
          />
        </>
      )}
      {!!virtualTourUrl && (
        <View style={{ alignItems: 'flex-start' }}>
          <Text style={{ fontSize: 17, marginVertical: 5 }}>{labels.virtualTourUrl}</Text>
          <TouchableOpacity accessibilityRole="link" onPress={() => openURL(virtualTourUrl)}>
            <Text style={{ color: Colors.governorBay }}>{virtualTourUrl}</Text>
          </TouchableOpacity>
        </View>
      )}
    </>
  );
  return <Card title={labels.title} data={[{ render: content }]} />;
}
