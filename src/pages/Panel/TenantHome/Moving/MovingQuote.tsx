import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { PageFrame } from '#/components/forms/PageFrame';
import { PhoneNumber } from '#/components/inputs/PhoneNumber';
import { Spinner } from '#/components/loading/Spinner';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { config } from '#/core/config';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { LogIntercomEvent } from '#/frame/supportChat';
import { useAnswer } from '#/frame/useAnswer';
import { userSelectors } from '#/frame/user';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';
import { openInBrowser } from '#/platform/links';
import { MovingAddressForm } from './MovingAddressForm';
import { MovingStep } from './MovingStep';
import type { MovingAddress } from './movingQuote';
import { quoteOf, reportQuote } from './movingQuote';

const fetchAddress = async (unitId: number) =>
  (
    await new NetworkRequest(endpoints.moving.createOption(unitId))
      .prepare({ params: { start: '' } })
      .execute<{ data?: MovingAddress }>()
  ).data;

/** Asks where a move begins and ends, and takes the answers to the mover's booking page. */
export default function MovingQuote({ route: { params } }: { route: { params: { unitId: number } } }) {
  const { profile } = useSelector(userSelectors.getCurrent);
  const home = useAnswer(() => fetchAddress(params.unitId));
  const scroller = useRef<ScrollViewInstance>(null);
  const [step, setStep] = useState(1);
  const [from, setFrom] = useState<MovingAddress>();
  const [to, setTo] = useState<MovingAddress>();
  const [hasAgreed, setHasAgreed] = useState(false);
  const [typedNumber, setTypedNumber] = useState('');
  const texts = strings.dudaVode;
  const ownNumber = profile?.mobileNumber;
  const mobileNumber = ownNumber || typedNumber;

  // Each step begins where one can read its title: the one before was longer than the screen.
  useEffect(() => scroller.current?.scrollTo({ y: 0 }), [step]);

  function send() {
    const quote = quoteOf(profile!.language, from!, to!);
    reportQuote(quote, profile!, mobileNumber);
    LogIntercomEvent(constants.IntercomEvents.Dudavode_Quote);
    openInBrowser(`${config.movingQuoteUrl}?${new URLSearchParams(quote)}`);
  }

  // Without an answer the tenant types the address.
  if (home.isLoading) return <Spinner style={{ flex: 1 }} />;
  return (
    <PageFrame>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        style={{ flex: 1, backgroundColor: Colors.warmerGrey }}
        contentContainerStyle={{ paddingBottom: 40 }}
      >
        <Text role="heading" style={{ margin: 20, marginBottom: 0, fontSize: 18, fontWeight: '600' }}>
          {texts['start-with-the-basics']}
        </Text>
        <MovingStep
          number={1}
          current={step}
          title={texts['confirm-current-address']}
          answer={from?.addressLocation}
          onEdit={() => setStep(1)}
        >
          <MovingAddressForm
            start={from ?? home.answer}
            onConfirm={(address) => {
              setFrom(address);
              setStep(2);
            }}
          />
        </MovingStep>
        <MovingStep
          number={2}
          current={step}
          title={texts['moving-to-address']}
          answer={to?.addressLocation}
          onEdit={() => setStep(2)}
        >
          <MovingAddressForm
            start={to}
            onConfirm={(address) => {
              setTo(address);
              setStep(3);
            }}
          />
        </MovingStep>
        <MovingStep number={3} current={step} title={texts['moving-tos']} onEdit={() => setStep(3)}>
          {!ownNumber && (
            <PhoneNumber
              isRequired
              withoutTitle={false}
              title={strings.common.mobileNumber}
              placeholder={strings.leads.create.phoneNumber}
              value={typedNumber}
              onChangeFormattedText={setTypedNumber}
            />
          )}
          <View style={{ flexDirection: 'row', gap: 5 }}>
            <CustomCheckbox label={texts.tos1} value={hasAgreed} onPress={() => setHasAgreed(!hasAgreed)} />
            <Text style={{ flex: 1 }}>
              {texts.tos1}
              <Text style={{ textDecorationLine: 'underline' }}>{texts.tos2}</Text>
            </Text>
          </View>
        </MovingStep>
        <View style={{ margin: 10 }}>
          <PrimaryButton
            title={texts['get-free-quote']}
            disabled={!(hasAgreed && step === 3 && mobileNumber)}
            onPress={send}
          />
        </View>
      </ScrollView>
    </PageFrame>
  );
}
