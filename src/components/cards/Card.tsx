import type { ReactNode } from 'react';
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { toDrawable } from '#/core/text';
import { strings } from '#/core/texts/strings';
import type { CardRow } from './CardData';
import { CardData } from './CardData';
import { cardStyles } from './cardStyles';
import { RightCardBtn } from './RightCardBtn';

type Props<File> = {
  title?: string | null;
  titleView?: ReactNode;
  onMoreClick?: () => void;
  moreIcon?: string;
  moreIconSize?: number;
  headerImage?: string | null;
  /** Draws a link that hands it to `onDownloadFile`. */
  file?: File | null;
  fileName?: string | null;
  onDownloadFile?: (file: File) => void;
  badge?: string | null;
  data?: CardRow[] | null;
  /** HTML under the rows. */
  text?: string | null;
  textStyle?: object;
  /** Shows the card although it is empty. */
  showContent?: boolean;
  isNested?: boolean;
};

/** Height by width of the pictures seen so far, so that a card shown again has its height at once. */
const ratios = new Map<string, number>();

/** A card of a detail screen: a title and labelled rows. */
export function Card<File = unknown>({
  title,
  titleView,
  onMoreClick,
  moreIcon,
  moreIconSize,
  headerImage,
  file,
  fileName,
  onDownloadFile,
  badge,
  data,
  text,
  textStyle,
  showContent,
  isNested,
}: Props<File>) {
  const { primary } = useAppTheme().colors;
  if (!data?.length && text == null && !showContent) return null;
  return (
    <View style={isNested ? cardStyles.nested : cardStyles.container}>
      {!!headerImage && <HeaderImage key={headerImage} uri={headerImage} />}
      <View style={[cardStyles.body, !!headerImage && { paddingTop: 25 }]}>
        {(title || titleView || onMoreClick) && (
          <View style={cardStyles.titleRow}>
            {!!title && <Text style={[cardStyles.title, { color: primary }]}>{title}</Text>}
            {titleView}
            {onMoreClick && <RightCardBtn icon={moreIcon} size={moreIconSize} didPress={onMoreClick} />}
          </View>
        )}
        {file != null && (
          <TouchableOpacity
            accessibilityRole="link"
            onPress={() => onDownloadFile?.(file)}
            style={{ flexDirection: 'row', alignItems: 'center', paddingVertical: 5 }}
          >
            <Icon source="download" size={18} color={primary} />
            <Text style={{ marginLeft: 5, fontSize: 15, color: primary }}>
              {fileName || strings.card.download}
            </Text>
          </TouchableOpacity>
        )}
        <CardData data={data} badge={badge} />
        {!!text && <HtmlRenderer html={toDrawable(text)} baseFontStyle={textStyle} />}
      </View>
    </View>
  );
}

function HeaderImage({ uri }: { uri: string }) {
  const [ratio, setRatio] = useState(ratios.get(uri));
  return (
    <AuthFastImage
      source={{ uri }}
      resizeMode="contain"
      onLoad={({ source: { width, height } }) => {
        ratios.set(uri, height / width);
        setRatio(height / width);
      }}
      style={[
        { width: '100%', borderTopLeftRadius: 5, borderTopRightRadius: 5 },
        // Without a height iPhones would never load it.
        ratio ? { aspectRatio: 1 / ratio } : { height: 1 },
      ]}
    />
  );
}
