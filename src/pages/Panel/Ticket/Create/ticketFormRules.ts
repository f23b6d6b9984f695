import type { FieldRequirement } from '#/components/forms/FieldRequirement';
import { decodeHTMLEntities, stripHtml } from '#/core/text';
import { strings } from '#/core/texts/strings';
import type { TicketForm } from '../createForm';
import type { TicketCreateOptions } from '../IssueCreateOptions';

const MIN_MESSAGE = 10;

const isDefined = (value: unknown) => value !== null && value !== undefined;
const mustBeDefined = (): FieldRequirement => ({
  isValid: isDefined,
  errorMessage: strings.errors.fieldRequired,
});

/** Whoever writes sees the text, so its markup does not count. */
const isLongEnough = (html: string) => decodeHTMLEntities(stripHtml(html)).trim().length >= MIN_MESSAGE;

/** What the server demands of a new ticket. */
export const ticketFormRules = {
  message: (): FieldRequirement<string> => ({
    isValid: isLongEnough,
    errorMessage: strings.formatString(strings.errors.fieldTooShort, MIN_MESSAGE) as string,
  }),
  category: mustBeDefined,
  building: mustBeDefined,
  area: mustBeDefined,
  commonArea: mustBeDefined,

  allValid(values: TicketForm & TicketCreateOptions & { imagesLength: number }) {
    const { area } = values;
    const category = values.categoryOptions.find(({ value }) => value === values.category);
    const hasPlace =
      isDefined(values.building) &&
      isDefined(area) &&
      (area !== 'CommonArea' || isDefined(values.commonArea)) &&
      (area !== 'Apartment' || isDefined(values.unit));
    return (
      isLongEnough(values.message) &&
      (!values.isCategoryRequired || isDefined(values.category)) &&
      (values.showLocation === false || hasPlace) &&
      (!category?.isImageUploadRequired || values.imagesLength > 0)
    );
  },
};
