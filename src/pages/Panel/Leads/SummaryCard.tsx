import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = {
  title: string;
  /** Stands at the right of the title. */
  picture?: ReactNode;
  /** The link at the foot of the card. */
  action?: string;
  onAction?: () => void;
  children: ReactNode;
};

/** One of the cards that stand side by side above the summary of a lead contact. */
export const SummaryCard = ({ title, picture, action, onAction, children }: Props) => (
  <View style={[cardStyles.container, { overflow: 'hidden' }]}>
    <View style={{ minHeight: 250, padding: 15 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', marginBottom: 5 }}>
        <Text accessibilityRole="header" style={{ flex: 1, fontSize: 18, fontWeight: '700' }}>
          {title}
        </Text>
        {picture}
      </View>
      {children}
    </View>
    {!!action && (
      <TouchableOpacity
        accessibilityRole="link"
        onPress={onAction}
        style={{ height: 50, justifyContent: 'center', backgroundColor: Colors.MONO_5 }}
      >
        <Text style={{ fontSize: 16, textAlign: 'center', color: Colors.governorBay }}>{action}</Text>
      </TouchableOpacity>
    )}
  </View>
);
