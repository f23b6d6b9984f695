import { useState } from 'react';
import { View } from 'react-native';
import { LoadingIndicator } from '#/components/loading/LoadingIndicator';
import { Sample } from '#/components/Sample';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { Switch } from '#/components/switches/Switch';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { AlertLabel } from './AlertLabel';
import { MyHelperText } from './MyHelperText';
import { Separator } from './Separator';
import { TextLabel } from './TextLabel';
import { TipsRow } from './TipsRow';

export default function LabelSamples() {
  const [isOn, setIsOn] = useState(true);
  const [choice, setChoice] = useState<boolean | null>(null);
  const [tab, setTab] = useState(0);
  const { dateOfBirth, locationTrackingInformation, profileLocationTrackingTips } = strings.common;
  const row = { flexDirection: 'row', alignItems: 'center', gap: 20 } as const;

  return (
    <>
      <Sample name="Text" when="Every text; bold ones by fontWeight.">
        <Text>{locationTrackingInformation}</Text>
        <Text style={{ fontWeight: '600' }}>{locationTrackingInformation}</Text>
        <Text style={{ fontWeight: '700', fontSize: 20 }}>{dateOfBirth}</Text>
      </Sample>
      <Sample name="TextLabel, MyHelperText" when="Above and below a field that brings none of its own.">
        <TextLabel title={dateOfBirth} isRequired />
        <TextLabel title={dateOfBirth} />
        <MyHelperText type="error" visible>
          {strings.errors.fieldRequired}
        </MyHelperText>
      </Sample>
      <Sample
        name="CustomCheckbox"
        when="Yes or no that counts once the form is sent; three values where “no” differs from “not set”."
      >
        <View style={row}>
          <CustomCheckbox value={isOn} onPress={() => setIsOn(!isOn)} label="Two values" />
          <CustomCheckbox
            value={choice}
            hasThreeValues
            onPress={() => setChoice(choice === null ? true : choice ? false : null)}
            label="Three values"
          />
          <CustomCheckbox value disabled label="Disabled" />
        </View>
      </Sample>
      <Sample name="Switch" when="A setting that is on or off.">
        <View style={row}>
          <Switch value={isOn} onValueChange={setIsOn} label="Ready" />
          <Switch value={isOn} disabled label="Disabled" />
        </View>
      </Sample>
      <Sample name="SegmentedControlTabWithIcon" when="A field: two or three choices, all in sight.">
        <SegmentedControlTabWithIcon
          values={['Pending', 'Confirmed', 'Rejected']}
          useTranslation
          selectedIndex={tab}
          onTabPress={setTab}
        />
        <SegmentedControlTabWithIcon
          values={['Building', 'Virtual']}
          useTranslation
          withoutCheckIcon
          selectedIndex={tab}
          onTabPress={setTab}
          containerStyle={{ marginVertical: 10 }}
        />
        <SegmentedControlTabWithIcon
          values={['Stairs', 'Elevator']}
          useTranslation
          selectedIndex={0}
          disabled
        />
      </Sample>
      <Sample name="CustomSegmentedControlTab" when="Switches between views of one page.">
        <CustomSegmentedControlTab
          values={[strings.common.Summary, strings.common.Details]}
          selectedIndex={tab}
          onTabPress={setTab}
        />
      </Sample>
      <Sample name="AlertLabel" when="Warns before something is sent.">
        <AlertLabel text={profileLocationTrackingTips} />
      </Sample>
      <Sample
        name="TipsRow"
        when="Explains what follows; in another colour when that means something on its page."
      >
        <TipsRow title={locationTrackingInformation} />
        <TipsRow
          title={locationTrackingInformation}
          color={Colors.orange_6}
          tintColor={Colors.orange_1}
          textIsBold
        />
      </Sample>
      <Sample
        name="LoadingIndicator, Separator"
        when="A part of a card that still loads; a line between parts."
      >
        <LoadingIndicator />
        <Separator styles={{ marginTop: 10 }} />
      </Sample>
    </>
  );
}
