import { View } from 'react-native';
import { Sample } from '#/components/Sample';
import { strings } from '#/core/texts/strings';
import { BottomSaveButton } from './BottomSaveButton';
import { BottomSaveCancelButtons } from './BottomSaveCancelButtons';
import { Colors } from './Colors';
import { DashedBlueButton } from './DashedBlueButton';
import { DisabledButton } from './DisabledButton';
import { GreyButton } from './GreyButton';
import { OutlineButton } from './OutlineButton';
import { PrimaryButton } from './PrimaryButton';
import { SecondaryButton } from './SecondaryButton';

export default function ButtonSamples() {
  const { save, cancel, Add, create } = strings.common;
  const press = () => {};
  return (
    <>
      <Sample name="PrimaryButton: ready, coloured, busy, disabled">
        <PrimaryButton title={save} onPress={press} />
        <PrimaryButton title={save} color={Colors.governorBay} onPress={press} />
        <PrimaryButton title={save} isLoading onPress={press} />
        <PrimaryButton title={save} disabled onPress={press} />
      </Sample>
      <Sample name="SecondaryButton, GreyButton, DisabledButton">
        <SecondaryButton title={cancel} onPress={press} />
        <GreyButton title={cancel} onPress={press} />
        <DisabledButton title={save} />
      </Sample>
      <Sample name="DashedBlueButton">
        <DashedBlueButton title={create} onPress={press} />
        <DashedBlueButton title={create} isLoading onPress={press} />
      </Sample>
      <Sample name="OutlineButton, with an icon and on a coloured ground">
        <OutlineButton
          title={Add}
          icon="plus"
          titleColor={Colors.governorBay}
          borderColor={Colors.governorBay}
          onPress={press}
        />
        <View style={{ backgroundColor: Colors.mountainMeadow, paddingHorizontal: 20, paddingBottom: 5 }}>
          <OutlineButton title={Add} borderColor="white" onPress={press} />
        </View>
      </Sample>
      <Sample name="BottomSaveCancelButtons, BottomSaveButton">
        <BottomSaveCancelButtons cancelTitle={cancel} saveTitle={save} onCancel={press} onSave={press} />
        <View style={{ marginTop: 10 }}>
          <BottomSaveButton saveTitle={save} onSave={press} />
        </View>
      </Sample>
    </>
  );
}
