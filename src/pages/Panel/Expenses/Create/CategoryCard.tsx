import { GenericCard } from '#/components/cards/GenericCard';
import { TagsField } from '#/components/documents/TagsField';
import { RowType } from '#/components/forms/FormModalRow';
import { UntitledRow } from '#/components/forms/UntitledRow';
import { strings } from '#/core/texts/strings';
import { subCategoriesOf } from './billForm';
import type { BillFormState } from './useBillForm';

/** What kind of expense a bill is. */
export function CategoryCard({ bill, errors, change, options }: BillFormState) {
  const { placeholder, expensesCategory } = strings.billCreate;
  const categories = options.answer?.availableExpenseCategories ?? [];
  const subCategories = subCategoriesOf(options.answer ?? {}, bill.categoryId);
  return (
    <GenericCard title={expensesCategory}>
      <UntitledRow
        type={RowType.Select}
        title={placeholder.category}
        placeholder={placeholder.category}
        options={categories.map(({ id, expenseCategoryName }) => ({ value: id, name: expenseCategoryName }))}
        loading={options.isLoading}
        value={bill.categoryId}
        onValueChange={(categoryId) => change({ categoryId, subCategoryId: null })}
        error={errors.categoryId ?? options.error}
      />
      <UntitledRow
        type={RowType.Select}
        title={placeholder.subCategory}
        placeholder={placeholder.subCategory}
        options={subCategories.map(({ id, expenseSubCategoryName }) => ({
          value: id,
          name: expenseSubCategoryName,
        }))}
        value={bill.subCategoryId}
        onValueChange={(subCategoryId) => change({ subCategoryId })}
        error={errors.subCategoryId}
      />
      <TagsField value={bill.tags} onValueChange={(tags) => change({ tags })} />
      <UntitledRow
        type={RowType.Note}
        placeholder={placeholder.description}
        value={bill.description}
        onValueChange={(description) => change({ description })}
      />
    </GenericCard>
  );
}
