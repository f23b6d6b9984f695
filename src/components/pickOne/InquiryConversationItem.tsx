import { InquiryConversionRow } from './InquiryConversionRow';
import type { SelectItemProps } from './SelectItem';
import { SelectItem } from './SelectItem';

/** The row of a conversation; the choice to start a new one shows its name. */
export const InquiryConversationItem = (props: SelectItemProps) => (
  <SelectItem {...props}>{props.option.item && <InquiryConversionRow item={props.option.item} />}</SelectItem>
);
