/** A fight screen, from the land at the back to the notices in front. */
import { BlockInput, Fill, Node, ref } from '#engine';
import { BattleField } from '#game/battle/view/BattleField';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, Page, SlideIn } from '#game/common/widgets';
import { LineNotice, LineNoticePart } from './ending/LineNotice';
import { ResultPages, ResultPagesPart } from './ending/ResultPages';
import { FightScreen } from './FightScreen';
import { Banners, BannersPart } from './hud/Banners';
import { FightHud, FightHudPart } from './hud/FightHud';
import { StartBanner, StartBannerPart } from './hud/StartBanner';
import { PetPicker, PetPickerPart } from './pets/PetPicker';
import { TroopEditor } from './troop/TroopEditor';
import { TroopEditorPart } from './troop/TroopEditorPart';

/** The field's origin on the page. */
export const BATTLE_LINE = { x: 375, y: 740 };
/** For the prefab file's `bundles`. */
export const FIGHT_BUNDLES = ['fight', 'heads-foes'];
/** Until the land has loaded. */
const SKY = '#9fdcf8';

export function FightScreenPart({ screen: Screen }: { screen: new () => FightScreen<unknown> }) {
  const [scenery, field, hud, editor] = [ref(Scenery), ref(BattleField), ref(FightHud), ref(TroopEditor)];
  const [petPicker, banner, results, notice] = [ref(PetPicker), ref(StartBanner), ref(ResultPages), ref(LineNotice)];
  const [land, modeBackdrop, modeHud, banners] = [ref(Node), ref(Node), ref(Node), ref(Banners)];
  const back = [FightScreen, 'onClickClose'] as const;
  return (
    <Page>
      <SlideIn />
      <BlockInput />
      <Fill color={SKY} />
      <Page name="land" ref={land}>
        <At x={375} y={667}>
          <Scenery ref={scenery} />
        </At>
      </Page>
      <Page ref={modeBackdrop} />
      <At name="field" {...BATTLE_LINE}>
        <BattleField ref={field} land={land} />
      </At>
      <FightHudPart {...{ hud, banners }} exit={back} choosePet={[FightScreen, 'onClickPetAdd']} />
      <TroopEditorPart editor={editor} start={[FightScreen, 'onClickStart']} back={back} />
      <Page ref={modeHud} />
      <BannersPart banners={banners} />
      <PetPickerPart picker={petPicker} />
      <StartBannerPart banner={banner} />
      <ResultPagesPart
        pages={results}
        close={[FightScreen, 'onClickBattleEndBack']}
        statistics={[FightScreen, 'onClickBattleResult']}
        next={[FightScreen, 'onClickNext']}
        restart={[FightScreen, 'onClickRestart']}
        follow={(advice) => [FightScreen, 'onClickBattleBarrierLose', advice]}
      />
      <LineNoticePart notice={notice} retry={[FightScreen, 'onClickRetry']} leave={[FightScreen, 'onClickGiveUp']} />
      <Screen {...{ scenery, field, hud, editor, petPicker, banner, results, notice, modeBackdrop, modeHud }} />
    </Page>
  );
}
