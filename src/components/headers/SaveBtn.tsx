import { strings } from '#/core/texts/strings';
import { RightBtn } from './RightBtn';

export function SaveBtn({ onSave }: { onSave: () => void }) {
  return <RightBtn icon="send" tintColor="white" label={strings.common.Send} didPress={onSave} />;
}
