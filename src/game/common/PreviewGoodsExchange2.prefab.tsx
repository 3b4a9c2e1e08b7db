import { PreviewGoodsExchange2 } from './PreviewGoodsExchange';
import { choiceBoxPage } from './previews/choiceBoxPage';

export default choiceBoxPage(PreviewGoodsExchange2);
