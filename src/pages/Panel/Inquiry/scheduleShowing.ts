import type { User } from '#/core/records/UserModel';
import { NavigationManager } from '#/frame/NavigationManager';

/** Opens the form for a new visit. Accounts that book their tours on the listing platform do so there. */
export const scheduleShowing = (user: User | null, params?: { leadContactId?: number }) =>
  NavigationManager.panel.goTo(user?.isQuorvaneAccount ? 'ToursCreate' : 'ShowingCreate', params);
