import { useState } from 'react';
import { View } from 'react-native';
import { Sample } from '#/components/Sample';
import { strings } from '#/core/texts/strings';
import { CustomCheckbox } from './CustomCheckbox';
import { CustomSegmentedControlTab } from './CustomSegmentedControlTab';
import { SegmentedControlTabWithIcon } from './SegmentedControlTabWithIcon';
import { Switch } from './Switch';

export default function SwitchSamples() {
  const [isOn, setIsOn] = useState(true);
  const [choice, setChoice] = useState<boolean | null>(null);
  const [tab, setTab] = useState(0);
  const row = { flexDirection: 'row', alignItems: 'center', gap: 20 } as const;

  return (
    <>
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
    </>
  );
}
