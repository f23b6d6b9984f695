import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { IconBtn } from '#/components/buttons/IconBtn';
import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { config } from '#/core/config';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { openURL } from '#/platform/links';
import { WebPage } from '#/platform/WebPage';
import { ShowingService } from '../ShowingService';

/** Books a visit on the listing platform, whose own page does it. */
export default function ToursCreate() {
  const buildings = useAnswer(ShowingService.fetchPlatformBuildings);
  const [buildingId, setBuildingId] = useState<number | string | null>(null);
  const { building, buildingPlaceholder } = strings.ticketDetail.suitespot;
  const { createShowing, bookViaQuorvane } = strings.showing;

  if (buildingId)
    return (
      <View style={{ flex: 1, marginBottom: 30 }}>
        <View style={{ alignItems: 'flex-end' }}>
          <IconBtn
            icon="close"
            label={strings.common.Close}
            size={30}
            color={Colors.grey}
            onPress={() => setBuildingId(null)}
          />
        </View>
        <WebPage
          title={createShowing}
          url={`${config.TourWidgetUrl}?buildingId=${encodeURIComponent(buildingId)}&source=Tovarin&color=rgb%2831,%2039,%20135%29`}
        />
      </View>
    );
  return (
    <CardColumn>
      <GenericCard>
        <BottomModalSelect
          isRequired
          isAutoClose
          isUseCloseIcon
          title={building}
          placeholder={buildingPlaceholder}
          options={(buildings.answer ?? []).map(({ quorvaneId, buildingName }) => ({
            value: quorvaneId,
            name: buildingName,
          }))}
          loading={buildings.isLoading}
          onValueChange={setBuildingId}
          error={buildings.error}
        />
        <TouchableOpacity
          accessibilityRole="link"
          onPress={() => openURL(`${constants.url.quorvaneBaseUrl}tours/new`)}
          hitSlop={12}
        >
          <Text style={{ color: Colors.governorBay }}>{bookViaQuorvane}</Text>
        </TouchableOpacity>
      </GenericCard>
    </CardColumn>
  );
}
