import { View } from 'react-native';
import { Sample } from '#/components/Sample';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { AddButton } from './AddButton';
import { BottomSaveButton } from './BottomSaveButton';
import { BottomSaveCancelButtons } from './BottomSaveCancelButtons';
import { DashedBlueButton } from './DashedBlueButton';
import { DisabledButton } from './DisabledButton';
import { GreyButton } from './GreyButton';
import { IconBtn } from './IconBtn';
import { OutlineButton } from './OutlineButton';
import { PrimaryButton } from './PrimaryButton';
import { SecondaryButton } from './SecondaryButton';
import { BackBtn, ConfirmBtn } from './StepButtons';
import { CheckedDot, CurrentDot, UncheckedDot } from './StepDots';

export default function ButtonSamples() {
  const { save, cancel, Add, create } = strings.common;
  const press = () => {};
  return (
    <>
      <Sample name="PrimaryButton" when="The one main action of a form, dialog or step.">
        <PrimaryButton title={save} onPress={press} />
        <PrimaryButton title={save} color={Colors.governorBay} onPress={press} />
        <PrimaryButton title={save} isLoading onPress={press} />
        <PrimaryButton title={save} disabled onPress={press} />
      </Sample>
      <Sample name="SecondaryButton" when="What else one may do beside the main action.">
        <SecondaryButton title={cancel} onPress={press} />
      </Sample>
      <Sample name="GreyButton" when="Leaves without doing anything.">
        <GreyButton title={cancel} onPress={press} />
      </Sample>
      <Sample name="DisabledButton" when="Stands in for an action that isn't offered now.">
        <DisabledButton title={save} />
      </Sample>
      <Sample name="AddButton" when="Creates a record or adds a file, above the others.">
        <AddButton title={create} onPress={press} />
      </Sample>
      <Sample name="DashedBlueButton" when="Adds an entry, inside a list or picker.">
        <DashedBlueButton title={create} onPress={press} />
        <DashedBlueButton title={create} isLoading onPress={press} />
      </Sample>
      <Sample name="OutlineButton" when="A smaller action inside a card, in the colours of its ground.">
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
      <Sample name="BottomSaveCancelButtons, BottomSaveButton" when="The foot of a page that is a form.">
        <BottomSaveCancelButtons cancelTitle={cancel} saveTitle={save} onCancel={press} onSave={press} />
        <View style={{ marginTop: 10 }}>
          <BottomSaveButton saveTitle={save} onSave={press} />
        </View>
      </Sample>
      <Sample name="IconBtn" when="An action that its icon explains; a thumb hits it however small it looks.">
        <View style={{ flexDirection: 'row' }}>
          <IconBtn icon="refresh" label="Refresh" onPress={press} />
          <IconBtn
            icon="filter-plus-outline"
            label="Filters"
            color="white"
            ground={Colors.governorBay}
            onPress={press}
          />
          <IconBtn icon="refresh" label="Busy" isBusy />
          <IconBtn icon="refresh" label="Disabled" />
        </View>
      </Sample>
      <Sample name="StepDots, StepButtons" when="A wizard: where one is, and the way on and back.">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 15 }}>
          <CheckedDot />
          <CurrentDot content="2" />
          <UncheckedDot content="3" />
          <BackBtn onPress={press} />
          <ConfirmBtn onPress={press} />
        </View>
      </Sample>
    </>
  );
}
