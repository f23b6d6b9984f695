import { MultipleUserPickerModal } from './MultipleUserPickerModal';
import { UserPickerModal } from './UserPickerModal';

const pickers = { SINGLE: UserPickerModal, MULTIPLE: MultipleUserPickerModal };

/** The dialog in which people for a ticket are chosen: with check boxes, or one button a person. */
export const createUserPickerModal = <Mode extends keyof typeof pickers>(mode: Mode) => pickers[mode];
