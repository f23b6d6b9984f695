import english from './en';
import french from './fr';

const tables = { en: english, fr: french };

type Language = keyof typeof tables;

let language: Language = Intl.DateTimeFormat().resolvedOptions().locale.startsWith('fr') ? 'fr' : 'en';

const tools = {
  getLanguage: () => language,
  /** Later reads give the texts of this language; a code without a table changes nothing. */
  setLanguage(code: string) {
    if (Object.hasOwn(tables, code)) language = code as Language;
    // In a browser screen readers speak the language that the page names.
    globalThis.document?.documentElement.setAttribute('lang', language);
  },
  /** Puts the values into "{0}", "{1}" and so on. */
  formatString: (template: string, ...values: (string | number)[]) =>
    template.replace(/\{(\d+)\}/g, (marker, index) => String(values[index] ?? marker)),
};

tools.setLanguage(language);

/** Every section is a getter, so that a read always gives the active language. */
export const strings = tools as typeof tools & typeof english;

for (const section of Object.keys(english) as (keyof typeof english)[])
  Object.defineProperty(strings, section, { enumerable: true, get: () => tables[language][section] });

/** The text at a path that holds a value of the server or of a record, such as "enums.status.Active". */
export function getText(path: string): string | undefined {
  let found: unknown = tables[language];
  for (const key of path.split('.'))
    found = found instanceof Object && Object.hasOwn(found, key) ? found[key as never] : undefined;
  return typeof found === 'string' ? found : undefined;
}
