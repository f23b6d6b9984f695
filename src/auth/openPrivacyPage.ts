import { constants } from '#/core/constants';
import { openURL } from '#/platform/links';

export const openPrivacyPage = (language: string) =>
  openURL(`${constants.url.privacyLink}lang=${language}&fromApp=true`);
