/** A dialog with a scrolling text of rules. */
import { prefab } from '#engine';
import { CommonHelpView } from './CommonHelpView';
import { HelpPage } from './HelpPage';

export default prefab(() => <HelpPage name="CommonHelpView" View={CommonHelpView} />);
