import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import type { CardRow } from './CardData';
import { CardData } from './CardData';
import { cardStyles } from './cardStyles';
import { GroupedHeader } from './GroupedHeader';
import { RightCardBtn } from './RightCardBtn';

type Group = { title?: string | null; items?: CardRow[]; titleClickHandler?: (() => void) | null };

type Props = {
  title?: string | null;
  data?: Group[] | null;
  headerView?: ReactNode;
  onMoreClick?: () => void;
  isTitleHeaderBold?: boolean;
  titleFontSize?: number;
  groupedHeaderColor?: string;
};

/** A card whose rows stand under titles; a group without rows does not show. */
export function GroupCard({ title, data, headerView, onMoreClick, ...header }: Props) {
  const { primary } = useAppTheme().colors;
  if (!data?.length && !headerView) return null;
  return (
    <View style={[cardStyles.container, cardStyles.body]}>
      {headerView}
      <View style={[cardStyles.titleRow, !!headerView && { marginTop: 10 }]}>
        <Text style={[cardStyles.title, { color: primary }]}>{title}</Text>
        {onMoreClick && <RightCardBtn didPress={onMoreClick} />}
      </View>
      {data?.map(
        (group, index) =>
          !!group.items?.length && (
            <View key={index} style={{ marginBottom: 5 }}>
              <GroupedHeader title={group.title} titleClickHandler={group.titleClickHandler} {...header} />
              <CardData data={group.items} />
            </View>
          ),
      )}
    </View>
  );
}
