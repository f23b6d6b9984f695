import { GenericCard } from '#/components/cards/GenericCard';
import { FormPage } from '#/components/forms/FormPage';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { RequestFields } from '../Contact/RequestFields';
import { wrongRanges } from '../Contact/requestRules';
import type { LeadContactSummary } from '../LeadContact';
import { LeadContact } from '../LeadContact';
import { LeadContactService } from '../LeadContactService';

/** Edits what a lead contact looks for, the wishes apart. */
export default function EditLeadRequest({ route }: { route: { params: { leadContactId: number } } }) {
  const { leadContactId } = route.params;
  const record = useRecord<LeadContactSummary>(new DataService(LeadContact), leadContactId);
  const cities = useAnswer(() => LeadContactService.fetchCities(leadContactId));
  const { submit, isBusy } = useSubmit();
  const form = useForm<LeadContactSummary>(record.data ?? {});
  if (!record.data) return <NotLoaded {...record} />;

  const save = () =>
    submit(() => LeadContactService.saveSummary(leadContactId, record.data!, form.changes), {
      success: strings.common.updateSuccessful,
      onDone: form.reset,
    });
  const { desiredCity, desiredCityProvinceCode } = form.values;
  const keyOf = (city?: string | null, provinceCode?: string | null) => `${city}-${provinceCode}`;
  const options = (cities.answer?.list ?? []).map((place) => ({
    name: `${place.city} (${place.provinceCode})`,
    value: keyOf(place.city, place.provinceCode),
    item: place,
  }));
  const canSave = form.isChanged && !wrongRanges(form.values).length && !isBusy;
  const cityLabel = strings.leadDetail['desire-city'];
  return (
    <FormPage onSave={canSave ? save : undefined}>
      <GenericCard title={strings.leadsContact.create.leadRequest}>
        <RequestFields value={form.values} onChange={form.change} />
        <BottomModalSelect
          title={cityLabel}
          placeholder={cityLabel}
          options={options}
          isAutoClose
          value={keyOf(desiredCity, desiredCityProvinceCode)}
          selectedName={desiredCity && `${desiredCity} (${desiredCityProvinceCode})`}
          onValueChange={(chosen) => {
            const place = options.find(({ value }) => value === chosen)?.item;
            form.change({
              desiredCity: place?.city ?? null,
              desiredCityProvinceCode: place?.provinceCode ?? null,
            });
          }}
          error={cities.error}
        />
      </GenericCard>
    </FormPage>
  );
}
