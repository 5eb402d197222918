/*
 * Shows a closable notice with a title, rich text and a button, fed by the feature flag context.
 * That context decides when it appears; the close cross, the layer's close request and the main
 * button all run the same `onCloseModal`.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { RichText, type TagsStyles } from '@/Components/Molecules/RichText';
import { useFeatureFlags } from '@/core/featureFlags';
import { openLink } from '@/platform/links';
import { bodyStyles, Colors, Spacer } from '@/theme';

import { ModalTemplate } from './ModalTemplate';
import { TopLayer } from './TopLayer';

/** The notice shown in place of a main function that is switched off. */
export function ModalFeatureFlag() {
  const { showModal, modalData, onCloseModal } = useFeatureFlags();
  const { width } = useWindowDimensions();
  // Must stay below the hooks, which have to run in the same order on each render.
  if (!showModal) return null;

  const { title, body, button_text, hyperlinkData: link } = modalData;
  const isWebPage = !!link && /^https?:\/\//i.test(link.url);

  return (
    <TopLayer onRequestClose={onCloseModal}>
      <ModalTemplate onClosePress={onCloseModal}>
        <View marginHorizontal="spacer24" marginBottom="spacer24" alignItemsCenter>
          <Text.Heading size="s" strong level={1} style={styles.title}>
            {title}
          </Text.Heading>
          <RichText
            html={body}
            width={width - 2 * Spacer.spacer24}
            tagsStyles={tagsStyles}
            style={styles.body}
          />
          <Button label={button_text} onPress={onCloseModal} />
          {isWebPage && (
            <Button
              mode="outlined"
              label={link.text}
              iconRight="external-link"
              onPress={() => void openLink(link.url).catch(() => undefined)}
              style={styles.link}
            />
          )}
        </View>
      </ModalTemplate>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  body: { marginTop: Spacer.spacer16, marginBottom: Spacer.spacer32 },
  link: { marginTop: Spacer.spacer12 },
});

const info = Colors.general.info[0];
/**
 * Defined outside the component, so `RichText` receives the same object on each render.
 */
const tagsStyles: TagsStyles = {
  p: { ...bodyStyles.m, color: Colors.general.neutral[600], textAlign: 'center' },
  a: {
    ...bodyStyles.m,
    color: info,
    textDecorationLine: 'underline',
    textDecorationColor: info,
    fontWeight: 'bold',
  },
};
