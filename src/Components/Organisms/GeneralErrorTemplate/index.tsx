import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { Colors } from '@/theme';

export const UNREACHABLE_TITLE = 'Ha ocurrido un error';
export const UNREACHABLE_TEXT =
  'No hemos podido conectar con el servicio en este momento. Por favor, vuelve a intentarlo más tarde.';

const centred = { textAlign: 'center' } as const;

/** What a dialog says when a service can't be reached. Its screen closes the dialog. */
export const GeneralErrorTemplate = ({ onButtonPress }: { onButtonPress: () => void }) => (
  <View
    alignItemsCenter
    paddingHorizontal="spacer24"
    paddingBottom="spacer24"
    paddingTop="spacer32"
  >
    <Icon iconName="cloud-slash" fill={Colors.general.neutral[400]} width={80} height={80} />
    <View paddingVertical="spacer24">
      <Text.Heading size="s" strong level={1} style={centred}>
        {UNREACHABLE_TITLE}
      </Text.Heading>
      <View marginTop="spacer16">
        <Text.Body size="m" style={centred}>
          {UNREACHABLE_TEXT}
        </Text.Body>
      </View>
    </View>
    <Button duduv label="Entendido" onPress={onButtonPress} />
  </View>
);
