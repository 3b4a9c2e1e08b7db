/** The dialog about a choice box. */
import { PreviewGoodsExchange } from './PreviewGoodsExchange';
import { choiceBoxPage } from './previews/choiceBoxPage';

export default choiceBoxPage(PreviewGoodsExchange);
