import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { config } from '#/core/config';
import { strings } from '#/core/texts/strings';
import { openInBrowser } from '#/platform/links';
import type { Activity } from '../Activity';

/** The way to a showing's tour on the listing platform, when it has one there. */
export function LinkedTour({ activity }: { activity: Activity }) {
  const { isHistoricalDataImport, quorvaneId } = activity.showingData ?? {};
  if (!quorvaneId || isHistoricalDataImport || activity.quorvaneAddressMismatchData) return null;
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 5 }}>
      <Icon source="link-variant" size={18} color={Colors.mountainMeadow} />
      <Text style={{ fontWeight: '700' }}>quorvane</Text>
      <TouchableOpacity
        accessibilityRole="link"
        // The number of a tour begins with its own stroke.
        onPress={() =>
          openInBrowser(`${config.listingPlatformUrl.replace(/\/$/, '')}/tours/edit${quorvaneId}`)
        }
      >
        <Text style={{ color: Colors.governorBay, textDecorationLine: 'underline' }}>
          {strings.inquiry.chat['view-linked-tour']}
        </Text>
      </TouchableOpacity>
    </View>
  );
}
