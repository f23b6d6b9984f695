import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { BottomSaveButton } from './BottomSaveButton';

type Props = { cancelTitle: string; saveTitle: string; onCancel?: () => void; onSave?: () => void };

/** The foot of a form screen. */
export function BottomSaveCancelButtons({ cancelTitle, saveTitle, onCancel, onSave }: Props) {
  return (
    <View style={{ flexDirection: 'row', width: '100%' }}>
      <BottomSaveButton saveTitle={cancelTitle} onSave={onCancel} color={Colors.MONO_2} />
      <BottomSaveButton saveTitle={saveTitle} onSave={onSave} />
    </View>
  );
}
