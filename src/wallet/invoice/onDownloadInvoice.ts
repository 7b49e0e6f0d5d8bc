import { isAndroid } from '../../app/constants';
import { hostHas } from '../../app/host/callHost';
import { openUrl } from '../../app/links';
import { downloadPdf } from './downloadPdf';

/** Keeps the document on an Android phone; elsewhere the system shows it. */
export function onDownloadInvoice(url: string | undefined, name: string) {
  // Not asked before somebody wants it: the host starts its half of the package for the question.
  const canDownload = isAndroid && hostHas('ReactNativeBlobUtil', 'fetchBlob');
  if (url && canDownload) downloadPdf(url, name);
  else openUrl(url);
}
