import { useDispatch } from 'react-redux';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { CardColumn } from '#/components/cards/CardColumn';
import { CardData } from '#/components/cards/CardData';
import { GenericCard } from '#/components/cards/GenericCard';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { Colors } from '#/components/theme/Colors';
import { toHtml } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { documentsActions } from '#/frame/documents';
import { useRecord } from '#/frame/useRecord';
import { BuildingCard } from '../BuildingCard';
import { BuildingForTenant } from '../BuildingForTenant';
import { SectionTitle } from '../SectionTitle';
import { ScheduleCard } from './ScheduleCard';
import type { AmenitySchedule } from './schedules';
import { schedulesOf } from './schedules';

type Text = string | null;

interface TenantBuilding {
  name?: Text;
  imageUrl?: Text;
  addressLocation?: Text;
  emergencyContacts?:
    | { fullName?: Text; title?: Text; phoneNumber?: Text; phoneNumberExtension?: Text }[]
    | null;
  buildingAmenitySchedules?: AmenitySchedule[] | null;
  buildingRulesText?: Text;
  rulesEnDocName?: Text;
  rulesEnDocUrl?: Text;
  buildingRulesFrText?: Text;
  rulesFrDocName?: Text;
  rulesFrDocUrl?: Text;
}

/** Whom to call, opening hours and rules of a building. */
export default function TenantBuildingDetail({ route: { params } }: { route: { params: { id: number } } }) {
  const dispatch = useDispatch();
  const record = useRecord<TenantBuilding>(new DataService(BuildingForTenant), params.id);
  const { data: building } = record;
  if (!building) return <NotLoaded {...record} />;

  const { name = null, imageUrl = null, addressLocation = null, emergencyContacts } = building;
  const texts = strings.buildingDetailForTenant;
  const schedules = schedulesOf({ ...building });
  const [rules, docName, docUrl] =
    strings.getLanguage() === 'fr'
      ? [building.buildingRulesFrText, building.rulesFrDocName, building.rulesFrDocUrl]
      : [building.buildingRulesText, building.rulesEnDocName, building.rulesEnDocUrl];
  return (
    <CardColumn>
      <BuildingCard building={{ name, imageUrl, addressLine1: addressLocation }} />
      {!!emergencyContacts?.length && (
        <GenericCard title={texts.emergencyContact}>
          <CardData
            data={emergencyContacts.flatMap((contact) => [
              { value: [contact.fullName, contact.title && `(${contact.title})`].filter(Boolean).join(' ') },
              { value: contact.phoneNumber, isPhone: true },
              ...(contact.phoneNumberExtension
                ? [{ value: `${strings.common.Ext} ${contact.phoneNumberExtension}` }]
                : []),
            ])}
          />
        </GenericCard>
      )}
      {schedules.length > 0 && <SectionTitle title={strings.buildings.schedule.title} />}
      {schedules.map((schedule) => (
        <ScheduleCard key={schedule.id} {...schedule} />
      ))}
      {(!!rules || (!!docName && !!docUrl)) && (
        <GenericCard title={texts.buildingsRules}>
          {!!docUrl && (
            <OutlineButton
              icon="download"
              title={docName || strings.card.download}
              titleColor={Colors.governorBay}
              borderColor={Colors.governorBay}
              onPress={() => dispatch(documentsActions.downloadPdf(docUrl))}
            />
          )}
          {!!rules && <HtmlRenderer html={toHtml(rules)} />}
        </GenericCard>
      )}
    </CardColumn>
  );
}
