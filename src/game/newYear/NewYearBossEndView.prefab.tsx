/** The chest of a beaten boss falls down, while the Airship flies off like a balloon without its knot. */
import { partsOf, prefab } from '#engine';
import { GoodsCell } from '#game/common/cells';
import {
  At,
  Blocker,
  Burst,
  CandyButton,
  Cells,
  Confetti,
  GroundShadow,
  Icon,
  Page,
  Pulse,
  Ribbon,
  Sparks,
  Title,
} from '#game/common/widgets';
import { AirshipFigure } from './boss/Airship';
import { NewYearBossEndView } from './NewYearBossEndView';

export const bundles = ['island-board', 'dialogs', 'kit-banners'];

export default prefab(() => {
  const view = partsOf(NewYearBossEndView);
  return (
    <Page name="NewYearBossEndView">
      <NewYearBossEndView parts={view} />
      <Blocker />
      <Burst paint="#6a45b0" y={620} />
      <Confetti y={20} h={1000} count={36} />
      <AirshipFigure life={0} x={630} y={310} scale={0.32} turn={-20} />
      <GroundShadow x={375} y={736} r={190} />
      <At x={375} y={740}>
        <At ref={view.chest}>
          <At>
            <Pulse swell={1.03} />
            <Icon path="images/dialogs/chest" y={-182} size={380} />
          </At>
        </At>
      </At>
      <Ribbon x={25} y={84} w={700} h={118} paint="yellow" text="CJ_HD87" size={42} />
      <Sparks
        places={[
          [168, 560, 22],
          [596, 540, 28],
          [212, 700, 18],
          [560, 716, 20],
        ]}
      />
      <Title name="level" label={view.TitleLab} x={375} y={806} size={42} max={680} />
      <Cells cells={view.RwdList} item={<GoodsCell size={132} />} x={375} y={938} gap={20} max={690} />
      <CandyButton
        name="claim"
        ref={view.BtnGot}
        x={185}
        y={1112}
        size="large"
        text="COMMON_GET_RWD"
        click={[NewYearBossEndView, 'onClickBtnGot']}
        main
      />
    </Page>
  );
});
