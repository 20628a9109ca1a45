/*
 * Chooses by content type between the PDF modal, reached through navigation, and
 * downloadFileFromUrl.
 */
import { useNavigation } from '@react-navigation/native';

import { downloadFileFromUrl } from './downloadFileFromUrl';

type RemoteFile = { url: string; filename: string; contentType?: string };

/** A PDF opens in the app, any other file is saved. */
export function useOpenFile() {
  const navigation = useNavigation();
  return ({ url, filename, contentType }: RemoteFile) => {
    // A missing content type leads to the download, even for a filename that ends in .pdf.
    if (contentType?.includes('/pdf')) {
      const params = { filename, pdfSource: { uri: url } };
      navigation.navigate('ModalNavigator', { screen: 'ModalPdfScreen', params });
    } else {
      void downloadFileFromUrl(url, filename, contentType);
    }
  };
}
