/*
 * Gathers the story files into one flat list of entries, which the tree draws and the preview
 * searches by id. A file takes part only if it is both imported and put in the table. The table's
 * order is kept by hand and differs from that of the imports: `FiltersBottomSheet` stands right
 * after `BottomSheet`. That order carries through to the tree, where a branch takes its place from
 * the first file whose title names it.
 */
import * as Badge from '@/Components/Atoms/Badge.stories';
import * as BrandTypo from '@/Components/Atoms/Button/BrandTypo.stories';
import * as Button from '@/Components/Atoms/Button/Button.stories';
import * as ButtonCard from '@/Components/Atoms/Button/ButtonCard.stories';
import * as Checkbox from '@/Components/Atoms/Checkbox.stories';
import * as Icon from '@/Components/Atoms/Icon.stories';
import * as Link from '@/Components/Atoms/Link.stories';
import * as Loader from '@/Components/Atoms/Loader.stories';
import * as Logo from '@/Components/Atoms/Logo.stories';
import * as Pill from '@/Components/Atoms/Pill/Pill.stories';
import * as TextBody from '@/Components/Atoms/TextBody.stories';
import * as TextHeading from '@/Components/Atoms/TextHeading.stories';
import * as TextHeadline from '@/Components/Atoms/TextHeadline.stories';
import * as AlertCard from '@/Components/Molecules/AlertCard.stories';
import * as BrandChip from '@/Components/Molecules/BrandChip.stories';
import * as BrandSelector from '@/Components/Molecules/BrandSelector/BrandSelector.stories';
import * as Collapsable from '@/Components/Molecules/Collapsable.stories';
import * as Counter from '@/Components/Molecules/Counter.stories';
import * as Stepper from '@/Components/Molecules/Stepper.stories';
import * as TextInput from '@/Components/Molecules/TextInput.stories';
import * as VelariCard from '@/Components/Molecules/VelariCard/VelariCard.stories';
import * as BottomSheet from '@/Components/Organisms/BottomSheet/BottomSheet.stories';
import * as CalendarReservation from '@/Components/Organisms/CalendarReservation/CalendarReservation.stories';
import * as Benefit from '@/Components/Organisms/Card/Benefit/Benefit.stories';
import * as Misc from '@/Components/Organisms/Card/Misc.stories';
import * as Promo from '@/Components/Organisms/Card/Promo.stories';
import * as Carousel from '@/Components/Organisms/Carousel.stories';
import * as EnhancedPassword from '@/Components/Organisms/EnhancedPassword.stories';
import * as FiltersBottomSheet from '@/Components/Organisms/Filters/FiltersBottomSheet.stories';
import * as Footer from '@/Components/Organisms/Footer.stories';
import * as Header from '@/Components/Organisms/Header.stories';
import * as Modal from '@/Components/Organisms/Modal/Modal.stories';
import * as ModalFullscreen from '@/Components/Organisms/Modal/ModalFullscreen.stories';
import * as ModalErrorConection from '@/Components/Organisms/ModalErrorConection/ModalErrorConection.stories';
import * as SliderImages from '@/Components/Organisms/SliderImages/SliderImages.stories';
import * as SliderMenu from '@/Components/Organisms/SliderMenu/SliderMenu.stories';
import * as HeaderScrollView from '@/Components/Templates/HeaderScrollView/HeaderScrollView.stories';
import * as MenuDetails from '@/features/menu/detail/MenuDetails.stories';
import { registerNeighbours } from '@/Components/neighbours';

import { useSampleCode, useSampleMenu } from './samples';
import { entriesOf, type StoryModule } from './story';

// Hands over sample hooks, so that components which ask for a menu or a code get fixed data. This
// runs once, as the module loads. Imports are evaluated before any statement here, so the
// top-level code of the story files has already run by then; it comes before the list below is
// built and thus before any story taken from it is drawn.
registerNeighbours({ useMenuFiltersNew: useSampleMenu, useQR: useSampleCode });

/** Every story file, in the order in which the catalogue lists them. */
const storyTable: StoryModule[] = [
  Badge,
  BrandTypo,
  Button,
  ButtonCard,
  Checkbox,
  Icon,
  Link,
  Loader,
  Logo,
  Pill,
  TextBody,
  TextHeading,
  TextHeadline,
  AlertCard,
  BrandChip,
  BrandSelector,
  Collapsable,
  Counter,
  Stepper,
  TextInput,
  VelariCard,
  BottomSheet,
  FiltersBottomSheet,
  CalendarReservation,
  Benefit,
  Misc,
  Promo,
  Carousel,
  EnhancedPassword,
  Footer,
  Header,
  Modal,
  ModalFullscreen,
  ModalErrorConection,
  SliderImages,
  SliderMenu,
  HeaderScrollView,
  MenuDetails,
];

/**
 * Each named export of a file becomes an entry: "Atoms/Button" with exports Primary and Small
 * gives the ids "Atoms/Button/Primary" and "Atoms/Button/Small". Files that share a title
 * therefore need different export names, or the preview finds only the first. A file with nothing
 * but its default export adds none. The list is built once, so entries keep their identity between
 * renders, which the memo on a story's arguments counts on.
 */
export const stories = storyTable.flatMap(entriesOf);
