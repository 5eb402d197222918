import { Platform, Text } from 'react-native';

import { openLink } from '@/platform/links';

import { type RichElement, type RichNode } from './parse';
import { useTagStyle } from './tagsStyles';

/** Runs of one text: they take what they don't set themselves from the text around them. */
export const InlineRuns = ({ nodes }: { nodes: RichNode[] }) =>
  nodes.map((node, i) => (typeof node === 'string' ? node : <Run key={i} element={node} />));

function Run({ element }: { element: RichElement }) {
  const { box, text } = useTagStyle(element);
  const { href, children } = element;
  return (
    <Text style={[text, { backgroundColor: box.backgroundColor }]} {...(href && linkTo(href))}>
      <InlineRuns nodes={children} />
    </Text>
  );
}

const linkTo = (href: string) => ({
  accessibilityRole: 'link' as const,
  onPress: (event?: { preventDefault?: () => void }) => {
    event?.preventDefault?.();
    openLink(href).catch(() => undefined);
  },
  // A browser's own link: it takes the focus, and shows where it leads.
  ...(Platform.OS === 'web' && { href }),
});
