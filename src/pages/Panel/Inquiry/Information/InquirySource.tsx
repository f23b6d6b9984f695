import type { ReactNode } from 'react';
import { useState } from 'react';
import { TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Menu } from 'react-native-paper';
import { IconBtn } from '#/components/buttons/IconBtn';
import { SubHeading } from '#/components/cards/Heading';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { copyText } from '#/platform/clipboard';
import { mailTo } from '#/platform/links';
import type { InquiryJson } from '../Inquiry';

/** How an inquiry has reached the company, and the address that writes into its conversation. */
export function InquirySource({ inquiry }: { inquiry: InquiryJson }) {
  const texts = strings.inquiryDetail;
  const { email, createdBy, clientAddress, numberOfMessagesToLead, inquiryChatEmail } =
    texts.information.generalInfo;
  const { primaryEmail, mailToLeadEmailAddress: chatEmail, listingSourceMediumName: medium } = inquiry;
  return (
    <View>
      <SubHeading value={texts.inquirySource} />
      <KeyValueRow title={texts.source} value={inquiry.channel ?? ''} />
      {!!inquiry.sourceEmail && (
        <KeyValueRow
          title={email}
          viewValue={
            <EmailWithButton address={primaryEmail ?? ''}>
              <SendersButton inquiry={inquiry} />
            </EmailWithButton>
          }
        />
      )}
      {!!inquiry.createdBy && <KeyValueRow title={createdBy} value={inquiry.createdBy} />}
      {!!inquiry.clientIpAddress && <KeyValueRow title={clientAddress} value={inquiry.clientIpAddress} />}
      <KeyValueRow title={numberOfMessagesToLead} value={inquiry.numberOfMessagesToLead ?? 0} />
      {!!chatEmail && (
        <KeyValueRow
          title={inquiryChatEmail}
          viewValue={
            <EmailWithButton address={chatEmail} text={`${chatEmail.slice(0, 16)}...`}>
              <IconBtn icon="content-copy" label={strings.common.copy} onPress={() => copyText(chatEmail)} />
            </EmailWithButton>
          }
        />
      )}
      {!!inquiry.listingSourceChannelName && (
        <Text style={{ marginVertical: 5, fontSize: 17, fontWeight: '600', color: Colors.label }}>
          {[texts.fromChannel, inquiry.listingSourceChannelName, medium && `(${medium})`]
            .filter(Boolean)
            .join(' ')}
        </Text>
      )}
    </View>
  );
}

const EmailWithButton = (props: { address: string; text?: string; children: ReactNode }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center' }}>
    <TouchableOpacity
      accessibilityRole="link"
      onPress={() => mailTo(props.address)}
      style={{ flexShrink: 1 }}
    >
      <Text numberOfLines={1} style={{ color: Colors.governorBay }}>
        {props.text ?? props.address}
      </Text>
    </TouchableOpacity>
    <View style={{ marginVertical: -10 }}>{props.children}</View>
  </View>
);

/** Tells the addresses of the e-mail that an inquiry came with. */
function SendersButton({ inquiry }: { inquiry: InquiryJson }) {
  const [isOpen, setIsOpen] = useState(false);
  const { width } = useWindowDimensions();
  const { sender, from, source } = strings.inquiryDetail;
  const lines = [
    [sender, inquiry.originalSenderEmailAddress],
    [from, inquiry.originalFromEmailAddress],
  ].filter(([, address]) => address);
  if (!lines.length) return null;

  const button = <IconBtn icon="information-outline" label={source} onPress={() => setIsOpen(true)} />;
  // A closed menu would take the focus as it appears.
  if (!isOpen) return button;
  return (
    <Menu
      visible
      anchor={button}
      anchorPosition="bottom"
      // Android has counted it already.
      statusBarHeight={0}
      onDismiss={() => setIsOpen(false)}
      style={{ width: width * 0.8 }}
      contentStyle={{ paddingHorizontal: 10, backgroundColor: 'black' }}
    >
      {lines.map(([label, address]) => (
        <Text key={label} selectable style={{ color: 'white' }}>{`${label} ${address}`}</Text>
      ))}
    </Menu>
  );
}
