import type { Dispatch } from '@reduxjs/toolkit';
import { createAction } from '@reduxjs/toolkit';
import type { FileContent } from '#/core/records/FileContent';
import { errorMessage } from '#/network/errors';
import { downFileByUrl, downloadFile, downloadPdf, downloadUrl, openFile } from '#/network/files';
import { globalActions, STATUS } from './globalSlice';
import type { Loader } from './loader';
import { every } from './workers';

type Document = Parameters<typeof openFile>[0];

/** Any screen opens and downloads files through these. */
export const documentsActions = {
  openFile: createAction('documents/OPEN_DOC', (document: Document, loader?: Loader) => ({
    payload: { document, loader },
  })),
  openFileContent: createAction('documents/OPEN_FILE_CONTENT', (fileContent: FileContent) => ({
    payload: { fileContent },
  })),
  downloadPdf: createAction('documents/DOWNLOAD_PDF', (url: string) => ({ payload: { url } })),
  downloadUrl: createAction('documents/DOWNLOAD_URL', (url: string) => ({ payload: { url } })),
  downloadFileByUrl: createAction(
    'documents/DOWNLOAD_FILE_URL',
    (url: string, fileName: string, loader?: Loader) => ({ payload: { url, fileName, loader } }),
  ),
};

/** Reports to the screen's loader, or without one to the global one, so that every failure is seen. */
async function report(dispatch: Dispatch, loader: Loader | undefined, work: () => Promise<unknown>) {
  const show: Loader['setStatus'] = (status, delay, text) =>
    loader ? loader.setStatus(status, delay, text) : dispatch(globalActions.setLoader(status, text));
  show(STATUS.LOADING, 250);
  try {
    await work();
    show(STATUS.HIDDEN);
  } catch (error) {
    show(STATUS.ERROR, 0, errorMessage(error));
  }
}

export const documentsWorkers = [
  every(documentsActions.openFile, ({ payload: { document, loader } }, { dispatch }) =>
    report(dispatch, loader, () => openFile(document)),
  ),
  every(documentsActions.openFileContent, ({ payload: { fileContent } }, { dispatch }) =>
    report(dispatch, undefined, () => downloadFile(fileContent)),
  ),
  every(documentsActions.downloadPdf, ({ payload: { url } }, { dispatch }) =>
    report(dispatch, undefined, () => downloadPdf(url)),
  ),
  every(documentsActions.downloadUrl, ({ payload: { url } }, { dispatch }) =>
    report(dispatch, undefined, () => downloadUrl(url)),
  ),
  every(documentsActions.downloadFileByUrl, ({ payload: { url, fileName, loader } }, { dispatch }) =>
    report(dispatch, loader, () => downFileByUrl(url, fileName)),
  ),
];
