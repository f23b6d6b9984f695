import { RightBtn } from '#/components/theme/RightBtn';
import { strings } from '#/core/texts/strings';

export function SaveBtn({ onSave }: { onSave: () => void }) {
  return <RightBtn icon="send" tintColor="white" label={strings.common.Send} didPress={onSave} />;
}
