/** What the work-order service offers for a ticket. */
export interface WorkOrderOptions {
  suitespotBuildings: {
    externalId: string;
    propertyId: number;
    suitespotUnits?: { externalId: string; propertyId: number }[];
  }[];
  suitespotWorkOrderCategories: {
    id: number;
    categoryReadableName: string;
    suitespotWorkOrderSubCategories?: { id: number; subCategoryReadableName: string }[];
  }[];
  /** The ticket's own category. */
  categoryName?: string | null;
}

const other = ['Miscellaneous', 'Miscellaneous'];

/** The service's category and sub-category for each of ours. */
const categories: Record<string, string[]> = {
  'Air Conditioning': ['Miscellaneous', 'Air Temperature'],
  Appliances: ['Kitchen', 'Miscellaneous'],
  'Cable Service Provider': ['Electrical', 'TV/Phone Jack'],
  Damages: ['Miscellaneous', 'Hardware'],
  Electrical: ['Electrical', 'Miscellaneous'],
  Heating: ['Miscellaneous', 'Air Temperature'],
  Insects: ['Miscellaneous', 'Pest'],
  Laundry: ['Miscellaneous', 'Clothes Washer'],
  Noise: ['Miscellaneous', 'Noise'],
  Plumbing: ['Bathroom', 'Faucet'],
  Renovations: ['Walls/Ceiling', 'Miscellaneous'],
  Supplies: ['Miscellaneous', 'Hardware'],
};

/** What the form begins with: the ids of the service that fit the ticket's category. */
export function suitespotCategory({
  suitespotWorkOrderCategories,
  categoryName,
}: Partial<WorkOrderOptions> = {}) {
  const [category, subCategory] = categories[categoryName?.replace('-', ' ') ?? ''] ?? other;
  const found = suitespotWorkOrderCategories?.find((one) => one.categoryReadableName === category);
  return {
    categoryId: found?.id ?? null,
    subCategoryId:
      found?.suitespotWorkOrderSubCategories?.find((one) => one.subCategoryReadableName === subCategory)
        ?.id ?? null,
  };
}
