import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { webIcons } from '../personIcons';
import type { InformationForm } from './informationForm';
import { informationRules } from './informationForm';

/** Where a lead contact is found in the web. A text that is no address says so while it is typed. */
export function WebSocialCard({ form }: { form: InformationForm }) {
  const texts = strings.leadsContact.information;
  return (
    <GenericCard title={texts.webAndSocialMedia}>
      {webIcons.map(({ key, icon }) => (
        <View key={key} style={{ flexDirection: 'row', gap: 10 }}>
          <View style={{ marginTop: 28 }}>
            <Icon source={icon} size={24} color={Colors.MONO_2} />
          </View>
          <View style={{ flex: 1 }}>
            <FormModalRow
              type={RowType.String}
              title={texts[key]}
              {...form.field(key)}
              error={informationRules[key](form.values[key]) || null}
            />
          </View>
        </View>
      ))}
    </GenericCard>
  );
}
