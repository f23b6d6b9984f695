import { strings } from '#/core/texts/strings';

/** Rules that many forms share, for `useForm`. */
export const required = (value: unknown) =>
  (value === null || value === undefined || value === '') && strings.errors.fieldRequired;

/** Optional, but not shorter than this once something is written. */
export const atLeast = (length: number) => (text: string | null | undefined) =>
  (text ?? '').length < length && String(strings.formatString(strings.errors.minimumCharacters, length));
