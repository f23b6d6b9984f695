import { strings } from '#/core/texts/strings';

/** Where a lead contact is found in the web: the fields with their icons. */
export const webIcons = [
  { key: 'facebook', icon: 'facebook' },
  { key: 'linkedIn', icon: 'linkedin' },
  { key: 'twitter', icon: 'twitter' },
  { key: 'website', icon: 'web' },
] as const;

/** What a place for a lead contact has to allow. */
export const habits = () => {
  const texts = strings.leadsRequest.leadsRequestFields;
  return [
    { key: 'isSmoker', icon: 'smoking', text: texts.smoker },
    { key: 'needsWheelChair', icon: 'wheelchair-accessibility', text: texts.needsWheelChair },
    { key: 'hasCat', icon: 'cat', text: texts.hasCat },
    { key: 'hasDog', icon: 'dog', text: texts.hasDog },
  ] as const;
};
