import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';

/** How far the user is, from 0 to 1. */
export const ProgressBar = ({ progress }: { progress: number }) => (
  <View
    role="progressbar"
    aria-label={strings.ticketDetail.label.progress}
    aria-valuenow={Math.round(progress * 100)}
    style={{ backgroundColor: 'white' }}
  >
    <Animated.View
      style={{
        height: 3,
        width: `${progress * 100}%`,
        backgroundColor: Colors.shamrock,
        transitionProperty: 'width',
        transitionDuration: 2500,
      }}
    />
  </View>
);
