import { View } from 'react-native';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { PercentageInput } from '#/components/numbers/PercentageInput';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { strings } from '#/core/texts/strings';
import type { Fee } from './billForm';
import type { FieldErrors } from './ItemsDialog';

type Props = { fee: Fee; change: (fields: Partial<Fee>) => void; errors: FieldErrors<Fee> };

/** An amount, or a percentage of the line items; a discount is negative. */
export function FeeFields({ fee, change, errors }: Props) {
  const texts = strings.billCreate.addFeesAndDiscount;
  const { amount, percentage } = strings.expensesBillDetails.details.feesAndDiscounts;
  const chooseType = (index: number) =>
    !!index !== fee.isPercentage && change({ isPercentage: !!index, quantity: '', price: null });
  return (
    <>
      <FormModalRow
        withoutTitle
        type={RowType.String}
        placeholder={texts.description}
        value={fee.description}
        onValueChange={(description) => change({ description })}
        error={errors.description}
      />
      <View style={{ marginBottom: 10 }}>
        <SegmentedControlTabWithIcon
          values={[amount, percentage]}
          selectedIndex={Number(fee.isPercentage)}
          onTabPress={chooseType}
        />
      </View>
      {fee.isPercentage ? (
        <>
          {/* What it is a percentage of. */}
          <FormModalRow
            withoutTitle
            disabled
            type={RowType.String}
            title={percentage}
            value={strings.billCreate.lineItem.lineItemsTitle}
            onValueChange={() => {}}
          />
          <PercentageInput
            isAllowNegative
            placeholder={texts.price}
            value={fee.price}
            onValueChange={(price) => change({ price })}
            error={errors.price}
          />
        </>
      ) : (
        <>
          <FormModalRow
            withoutTitle
            type={RowType.Number}
            placeholder={texts.quantity}
            value={fee.quantity}
            onValueChange={(quantity) => change({ quantity })}
            error={errors.quantity}
          />
          <FormModalRow
            withoutTitle
            isAllowNegative
            type={RowType.Money}
            placeholder={texts.price}
            value={fee.price}
            onValueChange={(price) => change({ price })}
            error={errors.price}
          />
        </>
      )}
    </>
  );
}
