/** The square of the snow festival: six places to go to. */
import { easing, type Node, tween } from '#engine';
import { FestivalHub } from '#game/common/festival/FestivalHub';
import { openSnowMine } from '#game/common/festival/openFestival';
import { isWindowOpen } from '#game/common/festival/record';
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { MusicTrack } from '#game/module/SoundType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';

export class DEggMainView extends FestivalHub {
  deerSpine!: Node;
  mineSpine!: Node;
  signRed!: Node;
  battleRed!: Node;
  giftRed!: Node;
  mineRed!: Node;
  /** The places that close when the festival's fights end, and the signs with their names. */
  battlePlaces: Node[] = [];
  battleTitles: Node[] = [];

  protected readonly clockName = 'DEggDaily';
  readonly #entering = new RequestLock({ opensPage: true, asker: this });

  onOpen() {
    SoundManager._ins.changeBGM(MusicTrack.SnowFestival);
    super.onOpen();
    tween(this.mineSpine).set({ opacity: 0 }).to(1.3, { opacity: 255 }).start();
    tween(this.deerSpine).set({ scale: 0.3 }).to(0.5, { scale: 1 }, easing.backOut).start();
  }

  onClose() {
    SoundManager._ins.changeBGM(MusicTrack.Home);
    super.onClose();
  }

  onClickSign(tap: unknown) {
    if (this.letsIn('signCountDown', tap)) UIView._ins.showView(ViewType.DEggSignView, LayerType.uiLayer);
  }

  onClickExchange(tap: unknown) {
    if (this.letsIn('signCountDown', tap)) UIView._ins.showView(ViewType.DEggExchangeView, LayerType.uiLayer);
  }

  onClickReindeer(tap: unknown) {
    if (this.letsIn('signCountDown', tap)) UIView._ins.showView(ViewType.DEggDeerView, LayerType.uiLayer);
  }

  onClickGift(tap: unknown) {
    if (this.letsIn('battleCountDown', tap)) UIView._ins.showView(ViewType.DEggGiftView, LayerType.uiLayer);
  }

  onClickBattle(tap: unknown) {
    if (this.letsIn('battleCountDown', tap)) UIView._ins.showView(ViewType.DEggMapView, LayerType.uiLayer);
  }

  onClickMine(tap: unknown) {
    if (this.letsIn('battleCountDown', tap)) openSnowMine(this.#entering);
  }

  protected redraw() {
    const { signDot, fightDot, saleDot } = Data.DEggData;
    const isOpen = isWindowOpen('battleCountDown');
    for (const place of this.battlePlaces) place.grey = !isOpen;
    for (const title of this.battleTitles) title.active = isOpen;
    this.signRed.active = Boolean(signDot);
    this.battleRed.active = Boolean(fightDot);
    this.giftRed.active = Boolean(saleDot);
    this.mineRed.active = Boolean(Data.PlayerData.miningDot);
  }
}
