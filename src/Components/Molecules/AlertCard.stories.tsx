/*
 * Shows the alert card in the component catalogue, with controls for its title, mode and icon. The
 * description has no control and comes from the story's starting arguments.
 */
import { select, type Story, type StoryFile, text } from '@/catalogue/story';

import { AlertCard } from './AlertCard';

const file: StoryFile = {
  title: 'Molecules/AlertCard',
  component: AlertCard,
  controls: {
    title: text,
    mode: select(['success', 'error', 'warning', 'info', 'generic']),
    icon: select(['info', 'question']),
  },
};
export default file;

export const Basic: Story<Parameters<typeof AlertCard>[0]> = args => <AlertCard {...args} />;
Basic.args = {
  title: 'Titulo',
  mode: 'warning',
  icon: 'info',
  description:
    'No hay disponibilidad para realizar reservas en este restaurante. Intenta en otro restaurante.',
};
