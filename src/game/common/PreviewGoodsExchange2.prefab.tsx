/** The second dialog about a choice box, on the same page as the first. */
import { PreviewGoodsExchange2 } from './PreviewGoodsExchange';
import { choiceBoxPage } from './previews/choiceBoxPage';

export default choiceBoxPage(PreviewGoodsExchange2);
