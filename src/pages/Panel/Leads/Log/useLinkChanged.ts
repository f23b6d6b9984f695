import { useDispatch } from 'react-redux';
import { DataService } from '#/frame/DataService';
import { CallLog } from '../CallLog';
import { callLogs } from '../leadSlices';

/** After a call or text was linked to a lead contact or taken from it: its page and the list show that. */
export function useLinkChanged() {
  const dispatch = useDispatch();
  return (logId: number) => {
    dispatch(callLogs.actions.reload());
    new DataService(CallLog).syncDetails(logId).catch(() => {});
  };
}
