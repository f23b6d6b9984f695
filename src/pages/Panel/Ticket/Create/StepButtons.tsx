import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';

type Props = {
  backTitle: string;
  nextTitle: string;
  isBusy?: boolean;
  onBack: () => void;
  onNext: () => void;
};

/** The foot of a step. */
export function StepButtons({ backTitle, nextTitle, isBusy, onBack, onNext }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'flex-end',
        gap: 10,
        margin: 10,
        marginBottom: 10 + bottom,
      }}
    >
      <SecondaryButton title={backTitle} onPress={onBack} />
      <PrimaryButton title={nextTitle} isLoading={isBusy} onPress={onNext} />
    </View>
  );
}
