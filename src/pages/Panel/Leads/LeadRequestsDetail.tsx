import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Switch } from '#/components/switches/Switch';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { Wish, Wishes } from './leadRequests';
import { wishIcon, wishKeys, wishText } from './leadRequests';

/** A switch with an icon and a text. */
export const IconSwitch = (props: {
  icon: string;
  text: string;
  value?: boolean | null;
  onValueChange: (value: boolean) => void;
}) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 }}>
    <Switch value={!!props.value} onValueChange={props.onValueChange} label={props.text} />
    <Icon source={props.icon} size={22} color={Colors.MONO_2} />
    <Text style={{ flex: 1 }}>{props.text}</Text>
  </View>
);

type Props = {
  leadRequestDetails: Wishes;
  /** Gets the wish that was changed. */
  updateLeadRequestDetails: (change: Partial<Record<Wish, boolean>>) => void;
};

/** The wishes of a lead contact as switches. What is done with a change is up to the form: `form.change`. */
export const LeadRequestsDetail = ({ leadRequestDetails, updateLeadRequestDetails }: Props) =>
  wishKeys.map((wish) => (
    <IconSwitch
      key={wish}
      icon={wishIcon(wish)}
      text={wishText(wish)}
      value={leadRequestDetails[wish]}
      onValueChange={(value) => updateLeadRequestDetails({ [wish]: value })}
    />
  ));
