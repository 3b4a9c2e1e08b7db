/** Tells that the account has been suspended. The player cannot close this page. */
import { prefab } from '#engine';
import { BalancedText, Blocker, Burst, color, Figure, Icon, Page, Paper, Ribbon, Title } from '#game/common/widgets';
import { setting } from '#game/data/settings';

export default prefab(() => {
  const contact = setting('SUPPORT_CONTACT', '');
  return (
    <Page name="ForbidView">
      <Blocker />
      <Burst paint="#5d6d92" y={430} />
      <Figure who="stump" animation="idle_slow" x={375} y={640} scale={1.25} shadow={120} />
      <Icon icon="lock" x={520} y={560} size={110} turn={8} />
      <Paper x={65} y={716} w={620} h={contact ? 380 : 300}>
        <BalancedText name="message" text="HERO_BUFF_130" x={310} y={160} w={500} h={170} size={32} strong />
        <Title string={contact} x={310} y={296} size={32} paint={color.blue} max={540} />
      </Paper>
      <Ribbon x={115} y={678} paint="steel" text="MINING_TIPS38" />
    </Page>
  );
});
