import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { BackBtn, ConfirmBtn } from '#/components/buttons/StepButtons';
import { dial } from '#/components/cards/dial';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { PageFrame } from '#/components/forms/PageFrame';
import type { PlaceAddress } from '#/components/inputs/address';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { Dayjs } from '#/core/dates';
import { readDate } from '#/core/dates';
import { formatPhoneNumber, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { useToday } from '#/frame/useNow';
import { useSubmit } from '#/frame/useSubmit';
import { openWhenKnown } from '#/platform/links';
import { InsuranceLogo } from '../InsuranceLogo';
import type { QuoteBaseInfo } from '../InsuranceService';
import { InsuranceService } from '../InsuranceService';
import { AddressForm } from './AddressForm';
import { QuoteStep } from './QuoteStep';
import type { QuoteOptions, Renter } from './quoteData';
import { quoteBody, renterOf } from './quoteData';
import { RenterForm } from './RenterForm';

const grey = { color: Colors.label };

/** The steps in their order: who, where, from when, and the question to the insurer. */
const [RENTER, ADDRESS, START, SUBMIT] = [0, 1, 2, 3];

const Edit = ({ onPress }: { onPress: () => void }) => (
  <Text role="button" onPress={onPress} style={{ color: Colors.ceruleanBlue }}>
    {strings.common.edit}
  </Text>
);

function QuoteSteps({ options }: { options: QuoteOptions }) {
  const { submit, isBusy } = useSubmit();
  const today = readDate(useToday());
  const [step, setStep] = useState({ current: RENTER, isEditing: true, reached: RENTER });
  const [renter, setRenter] = useState<Renter>(() => renterOf(options));
  const [address, setAddress] = useState<PlaceAddress>(options);
  const [startDate, setStartDate] = useState(() => today.add(1, 'day').format('YYYY-MM-DD'));
  const [hasAgreed, setHasAgreed] = useState(false);
  const { current, isEditing, reached } = step;

  const confirm = () =>
    setStep({ current: current + 1, isEditing: false, reached: Math.max(reached, current + 1) });
  const back = () => setStep({ ...step, current: current - 1, isEditing: false });
  const edit = (one: number) => () => setStep({ ...step, current: one, isEditing: true });
  const isForm = (one: number) => current === one && isEditing;

  const send = () =>
    submit(() =>
      openWhenKnown(
        async () =>
          (await InsuranceService.submitQuoteData(quoteBody(options, renter, address, startDate))).data
            ?.redirectURL,
        true,
      ),
    );

  const texts = strings.insuranceQuote.quoteSteps;
  const buttons = (
    <View style={{ flexDirection: 'row', gap: 15 }}>
      {current > RENTER && <BackBtn onPress={back} />}
      <ConfirmBtn onPress={confirm} />
    </View>
  );
  return (
    <GenericCard title={strings.insurance.rentersInsurance}>
      <Text style={{ ...grey, marginBottom: 15 }}>{texts.startWIthBasic}</Text>

      <QuoteStep index={RENTER} current={current} title={texts.confirmInfomationOfTheInsured}>
        {isForm(RENTER) ? (
          <RenterForm
            renter={renter}
            onConfirm={(next) => {
              setRenter(next);
              confirm();
            }}
          />
        ) : (
          <>
            <Text style={grey}>{[renter.firstName, renter.lastName].filter(Boolean).join(' ')}</Text>
            <Text style={grey}>{formatPhoneNumber(renter.phoneNumber)}</Text>
            <Text style={grey}>{toDateDisplayFormat(renter.dateOfBirth, 'LL')}</Text>
            <Edit onPress={edit(RENTER)} />
            {current === RENTER && buttons}
          </>
        )}
      </QuoteStep>

      <QuoteStep index={ADDRESS} current={current} title={texts.confirmTheAddress}>
        {reached >= ADDRESS &&
          (isForm(ADDRESS) ? (
            <AddressForm
              unitName={options.unitName}
              provinceCode={options.provinceCode}
              onBack={back}
              onConfirm={(next) => {
                if (next) setAddress({ ...next, countryCode: 'CA' });
                confirm();
              }}
            />
          ) : (
            <>
              <Text style={grey}>
                {[options.unitName, [address.streetNumber, address.streetName].filter(Boolean).join(' ')]
                  .filter(Boolean)
                  .join('-')}
              </Text>
              <Text style={grey}>{[address.city, address.provinceCode].filter(Boolean).join(', ')}</Text>
              <Text style={grey}>{address.zipCode}</Text>
              <Edit onPress={edit(ADDRESS)} />
              {current === ADDRESS && buttons}
            </>
          ))}
      </QuoteStep>

      <QuoteStep index={START} current={current} title={texts.confirmInfomationOfTheInsured}>
        {reached >= START && (
          <>
            <Text style={grey}>{texts.setPolicyStartDate}</Text>
            <FormModalRow
              isRequired
              type={RowType.Date}
              title={texts.policyStartDate}
              placeholder={texts.policyStartDate}
              disabled={current !== START}
              minDate={today.add(1, 'day')}
              maxDate={today.add(options.buyInsuranceInAdvanceDays ?? 90, 'day')}
              value={startDate}
              onValueChange={(date: Dayjs) => setStartDate(date.format('YYYY-MM-DD'))}
            />
            {current === START ? buttons : current === SUBMIT && <Edit onPress={edit(START)} />}
          </>
        )}
      </QuoteStep>

      <QuoteStep index={SUBMIT} current={current} title={texts.submitYourQuote}>
        {current === SUBMIT && (
          <View style={{ flexDirection: 'row', alignItems: 'center' }}>
            <CustomCheckbox
              value={hasAgreed}
              label={texts.submitYourQuote}
              onPress={() => setHasAgreed(!hasAgreed)}
            />
            <HtmlRenderer
              html={options.insuranceCompanyStartNewQuoteTos}
              style={{ flex: 1 }}
              tagsStyles={{ p: { marginTop: 5, marginBottom: 0 } }}
            />
          </View>
        )}
      </QuoteStep>
      <PrimaryButton
        title={strings.insurance.getOnlineQuote}
        disabled={current !== SUBMIT || !hasAgreed}
        isLoading={isBusy}
        onPress={send}
      />
    </GenericCard>
  );
}

function InsurerCard({ insurer }: { insurer: QuoteBaseInfo }) {
  const { haveQuestions, call } = strings.insuranceQuote.quoteSteps;
  const phone = insurer.insuranceCompanyPhoneNumber;
  return (
    <GenericCard isLast>
      <InsuranceLogo
        isSmall={false}
        logoName={insurer.insuranceCompanyLogo}
        insuranceCarrierName={insurer.insuranceCarrierName}
      />
      {!!phone && (
        <Text style={{ marginTop: 10 }}>
          <Text style={{ fontWeight: '700' }}>{`${haveQuestions}? `}</Text>
          {call}
          <Text role="link" onPress={() => dial(phone)} style={{ color: Colors.ceruleanBlue }}>
            {phone}
          </Text>
        </Text>
      )}
    </GenericCard>
  );
}

/** Asks the insurer of a unit for a quote, step by step. */
export default function InsuranceQuote({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const options = useAnswer(() => InsuranceService.getQuoteCreateOptions(id), { about: id });
  const insurer = useAnswer(() => InsuranceService.getUnitQuoteBaseInfo(id), { about: id });
  if (!options.answer?.data) return <NotLoaded {...options} />;
  return (
    <PageFrame>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ flex: 1, backgroundColor: Colors.warmerGrey }}
        contentContainerStyle={{ paddingBottom: 15 }}
      >
        <QuoteSteps options={options.answer.data} />
        {insurer.answer?.data && <InsurerCard insurer={insurer.answer.data} />}
      </ScrollView>
    </PageFrame>
  );
}
