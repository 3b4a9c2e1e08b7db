/** The dialog with the rules of the month cards. */
import { prefab } from '#engine';
import { HelpPage } from '#game/common/HelpPage';
import { MCHelpView } from './MCHelpView';

export default prefab(() => <HelpPage name="MCHelpView" View={MCHelpView} />);
