/*
 * Shows the menu's categories as a row of pills, or placeholders while they load. The selection
 * lives in the neighbours' menu filters, not here.
 */
import { View } from '@/Components/Atoms/View';
import { Pill } from '@/Components/Atoms/Pill';
import { PillsPlaceholder } from '@/Components/Atoms/Placeholders';
import { neighbours } from '@/Components/neighbours';

interface PillsMenuProps {
  /** Called on every press, before the category changes. */
  handleReset?: () => void;
}

export function PillsMenu({ handleReset }: PillsMenuProps) {
  const menu = neighbours.useMenuFiltersNew('categories');

  if (menu.isLoading)
    return <PillsPlaceholder pills={10} width={80} height={24} borderRadius={16} />;

  // Clears the text query first, then tells the caller, then changes the category. Pressing the
  // selected pill takes the category away, so the same pill switches it on and off.
  const press = (id: string | number) => {
    menu.clearFilterByQuery();
    handleReset?.();
    if (id === menu.selectedCategoryId) menu.clearCategoryId();
    else menu.setCategoryId(id);
  };

  return (
    <View row justifyContentBetween style={{ gap: 8 }}>
      {menu.categories().map(({ id, name }) => (
        <Pill
          key={id}
          label={name}
          variant="solid"
          selected={id === menu.selectedCategoryId}
          disabled={false}
          disablePressable
          onPress={() => press(id)}
        />
      ))}
    </View>
  );
}
