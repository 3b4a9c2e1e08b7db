/** A fight screen, from the land at the back to the notices in front. */
import { BlockInput, Node, partsOf, ref } from '#engine';
import { BattleField } from '#game/battle/view/BattleField';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, Page, SlideIn } from '#game/common/widgets';
import { LineNoticePart } from './ending/LineNotice';
import { ResultPagesPart } from './ending/ResultPages';
import { FightScreen } from './FightScreen';
import { Banners, BannersPart } from './hud/Banners';
import { FightHudPart } from './hud/FightHud';
import { StartBannerPart } from './hud/StartBanner';
import { PetPickerPart } from './pets/PetPicker';
import { TroopEditorPart } from './troop/TroopEditorPart';

/** The field's origin on the page. */
export const BATTLE_LINE = { x: 375, y: 740 };
/** The art that every fight screen needs, for the `bundles` of its prefab file. */
export const FIGHT_BUNDLES = ['fight', 'heads-foes', 'kit-banners'];

export function FightScreenPart({ screen: Screen }: { screen: new () => FightScreen<unknown> }) {
  const own = partsOf(Screen);
  const [land, banners] = [ref(Node), ref(Banners)];
  const back = [FightScreen, 'onClickClose'] as const;
  return (
    <Page>
      <SlideIn />
      <BlockInput />
      <Page name="land" ref={land}>
        <At x={375} y={667}>
          <Scenery ref={own.scenery} />
        </At>
      </Page>
      <Page ref={own.modeBackdrop} />
      <At name="field" {...BATTLE_LINE}>
        <BattleField ref={own.field} land={land} />
      </At>
      <FightHudPart hud={own.hud} banners={banners} exit={back} choosePet={[FightScreen, 'onClickPetAdd']} />
      <TroopEditorPart editor={own.editor} start={[FightScreen, 'onClickStart']} back={back} />
      <Page ref={own.modeHud} />
      <BannersPart banners={banners} />
      <PetPickerPart picker={own.petPicker} />
      <StartBannerPart banner={own.banner} />
      <ResultPagesPart
        pages={own.results}
        close={[FightScreen, 'onClickBattleEndBack']}
        statistics={[FightScreen, 'onClickBattleResult']}
        next={[FightScreen, 'onClickNext']}
        restart={[FightScreen, 'onClickRestart']}
        follow={(advice) => [FightScreen, 'onClickBattleBarrierLose', advice]}
      />
      <LineNoticePart
        notice={own.notice}
        retry={[FightScreen, 'onClickRetry']}
        leave={[FightScreen, 'onClickGiveUp']}
      />
      <Screen parts={own} />
    </Page>
  );
}
