import { useNavigation } from '@react-navigation/native';

import { downloadFileFromUrl } from './downloadFileFromUrl';
import { FileItem } from './FileItem';
import { readAttribute, type TagProps } from './tagProps';

/** A file of a body or a message: a PDF opens in the app, any other file is saved. */
export function FileBlockRenderer({ tnode }: TagProps<'file-block'>) {
  const { byte_size, content_type = '' } = tnode.attributes;
  const url = readAttribute(tnode.attributes.url);
  const filename = readAttribute(tnode.attributes.filename);
  const navigation = useNavigation();
  if (!url || !filename) return null;

  const open = () => {
    if (content_type.includes('/pdf')) {
      const params = { filename, pdfSource: { uri: url } };
      navigation.navigate('ModalNavigator', { screen: 'ModalPdfScreen', params });
    } else {
      void downloadFileFromUrl(url, filename, content_type);
    }
  };
  return (
    <FileItem
      byteSize={Number(byte_size)}
      contentType={content_type}
      filename={filename}
      separator="-"
      onPress={open}
    />
  );
}
