/*
 * Takes its text from the route's parameters and loads nothing itself, so whoever opens the sheet
 * must pass `content`; character references in it are turned back into markup first, since the web
 * view would otherwise show the tags as words.
 */
import { StyleSheet, View } from 'react-native';

import { BottomSheetTemplate } from '@/Components/Organisms/BottomSheet';
import { WebView } from '@/Components/Templates/WebView';
import { useGoBack, useRoute } from '@/core/navigation';
import { decodeReferences } from '@/core/text';
import { Colors, Spacer } from '@/theme';

/** What a slide or a banner tells, in a sheet over the darkened home screen. */
export function SliderDetail() {
  const { content } = useRoute<'SLIDER_DETAIL'>().params;
  return (
    <BottomSheetTemplate label="Promoción" overlayStyle={styles.shade} onClosePress={useGoBack()}>
      <View style={styles.content}>
        <WebView HtmlContent={{ html: decodeReferences(content) }} />
      </View>
    </BottomSheetTemplate>
  );
}

const styles = StyleSheet.create({
  shade: { backgroundColor: Colors.general.shade.dark[2] },
  content: { marginHorizontal: Spacer.spacer24 },
});
