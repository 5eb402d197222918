import { RichText } from '@/Components/Molecules/RichText';
import { parseHtml } from '@/platform/html';

import { NoticeModal } from './NoticeModal';

interface SimpleModalProps {
  onClose: () => void;
  /** HTML. */
  content?: string;
}

/** Some texts come with their own tags written as entities. */
const unescaped = (html: string) => (/<[a-z]/i.test(html) ? html : parseHtml(html).join(''));

/** Shows a coupon's small print. */
export const SimpleModal = ({ onClose, content }: SimpleModalProps) => (
  <NoticeModal label="Condiciones de la promoción" onClose={onClose}>
    {!!content && <RichText html={unescaped(content)} />}
  </NoticeModal>
);
