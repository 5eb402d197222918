import { framed } from '@/catalogue/layouts';
import { select, text, type Story, type StoryFile } from '@/catalogue/story';
import { AppContext, useAppContextProvider, type UserLevel } from '@/core/appContext';

import { VelariCard } from './VelariCard';

const file: StoryFile = {
  title: 'Molecules/VelariCard',
  component: VelariCard,
  decorators: [framed({ name: 'VelariCard', category: 'molecule' })],
  controls: { memberID: text, userLevel: select(['bronze', 'silver', 'gold']), userPoints: text },
};
export default file;

interface Args {
  memberID: string;
  userLevel?: UserLevel;
  userPoints: string;
}

export const Basic: Story<Args> = function Basic({ memberID, userLevel, userPoints }) {
  const context = useAppContextProvider();
  return (
    <AppContext value={{ ...context, userLevel, userPoints }}>
      <VelariCard memberID={memberID} />
    </AppContext>
  );
};
Basic.args = { memberID: '1001', userLevel: 'gold', userPoints: '2150' };
