import { Platform, Text } from 'react-native';

import { isOwnAddress, useOpenAddress } from '@/core/navigation';
import { openLink } from '@/platform/links';

import { type RichElement, type RichNode } from './parse';
import { useTagStyle } from './tagsStyles';

/** Runs of one text: they take what they don't set themselves from the text around them. */
export const InlineRuns = ({ nodes }: { nodes: RichNode[] }) =>
  nodes.map((node, i) => {
    if (typeof node === 'string') return node;
    return isOwnAddress(node.href) ? (
      <LinkIntoApp key={i} element={node} />
    ) : (
      <Run key={i} element={node} open={openLink} />
    );
  });

interface RunProps {
  element: RichElement;
  open: (address: string) => Promise<void>;
}

function Run({ element, open }: RunProps) {
  const { box, text } = useTagStyle(element);
  const { href, children } = element;
  return (
    <Text
      style={[text, { backgroundColor: box.backgroundColor }]}
      {...(href && linkTo(href, open))}
    >
      <InlineRuns nodes={children} />
    </Text>
  );
}

/** Apart, as only these need the navigation around them. */
const LinkIntoApp = ({ element }: { element: RichElement }) => (
  <Run element={element} open={useOpenAddress()} />
);

const linkTo = (href: string, open: RunProps['open']) => ({
  accessibilityRole: 'link' as const,
  onPress: (event?: { preventDefault?: () => void }) => {
    event?.preventDefault?.();
    open(href).catch(() => undefined);
  },
  // A browser's own link: it takes the focus, and shows where it leads.
  ...(Platform.OS === 'web' && { href }),
});
