import { useDispatch, useSelector } from 'react-redux';
import { ImagesAndFilesCard } from '#/components/media/ImagesAndFilesCard';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { documentsActions } from '#/frame/documents';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useSubmit } from '#/frame/useSubmit';
import type { InquiryFile, InquiryJson } from '../Inquiry';
import { InquiryService } from '../InquiryService';

/** What was sent along with an inquiry and its messages. */
export function InquiryFiles({ inquiry, reload }: { inquiry: InquiryJson; reload: () => void }) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const { submit } = useSubmit();
  const { id } = inquiry;
  const toEntries = (files?: InquiryFile[] | null) =>
    (files ?? []).map((file) => ({
      ...file,
      canDelete: file.canRemove && isConnected,
      isVisible: !!file.isVisibleToTenants,
    }));
  return (
    <ImagesAndFilesCard
      title={strings.inquiryDetail.information['inquiry-images-and-files']}
      images={toEntries(inquiry.images)}
      documents={toEntries(inquiry.documents)}
      onRemoveImage={(imageId) => submit(() => InquiryService.deleteImage(id, imageId), { onDone: reload })}
      onFile={(action, file) =>
        action === constants.callBackType.didOpenFile
          ? dispatch(documentsActions.openFile(file, loader))
          : submit(() => InquiryService.deleteDoc(id, file.id), { onDone: reload })
      }
    />
  );
}
