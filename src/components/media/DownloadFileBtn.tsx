import type { StyleProp, ViewStyle } from 'react-native';
import { strings } from '#/core/texts/strings';
import { CircleButton } from './CircleButton';

type Props = { onDownload?: () => void; style?: StyleProp<ViewStyle> };

export function DownloadFileBtn({ onDownload, style }: Props) {
  return <CircleButton icon="download" label={strings.card.download} onPress={onDownload} style={style} />;
}
