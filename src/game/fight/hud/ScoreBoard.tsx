/** The upper edge of a fight: power, health and camps of both sides, and the stage's name or the clock. */
import { Component, Label, Node, partsOf, type Ref, refs } from '#engine';
import { CAMP, type Camp } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import { inBattleOrder, TROOP_SIZE } from '#game/battle/rules/formation';
import { At, Bar, BelowNotch, Box, color, Icon, Picture, RollingNumber, Slab, Title, Top } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { MaskProgress } from '#game/module/MaskProgress';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { powerWithPet } from '../troop/Teams';
import { CampLamps, LampRow } from './CampLamps';

const CAMPS = [CAMP.MINE, CAMP.OTHER];
const RED_CLOCK_SECONDS = 10;
const PLATE = { w: 326, h: 92 };
const TITLE_WIDTHS = [170, 254];

export interface BoardLook {
  /** Shows only the player's lamps and the clock; the mode draws the rest. */
  withoutPlates?: boolean;
  /** Set it for a title that is the name of a place. */
  hasWideTitle?: boolean;
  titlePaint?: string;
  /** Shows the clock before the start too, for a mode without a title. */
  showsClockEarly?: boolean;
}

function shownPower(fight: Fight, camp: Camp) {
  const power = fight.power(camp);
  return Math.round(camp === CAMP.MINE ? powerWithPet(power, fight.side(camp).pet) : power);
}

export class ScoreBoard extends Component {
  /** The player's side first. */
  healthBars: MaskProgress[] = [];
  powers: RollingNumber[] = [];
  lamps: CampLamps[] = [];
  plates: Node[] = [];
  versus!: Node;
  /** The narrow title first, then the wide one. */
  titles: Label[] = [];
  titlePlates: Node[] = [];
  clock!: Node;
  time!: Label;

  #fight?: Fight;
  #shownSeconds = -1;
  #usedTitle = 0;
  #showsClockEarly = false;

  dress({ withoutPlates, hasWideTitle, titlePaint = color.white, showsClockEarly = false }: BoardLook = {}) {
    this.#showsClockEarly = showsClockEarly;
    for (const node of [...this.plates, this.versus, this.lamps[1].node]) node.active = !withoutPlates;
    this.#usedTitle = hasWideTitle ? 1 : 0;
    this.titles[this.#usedTitle].color = titlePaint;
  }

  /** Clears the display until both sides are known. */
  reset(title: () => string) {
    this.#fight = undefined;
    for (const bar of this.healthBars) bar.Progress = 1;
    i18nUtil.t(this.titles[this.#usedTitle], 'COMMON_NULL', { 1: title });
    this.titlePlates[this.#usedTitle].active = title() !== '';
    this.clock.active = this.#showsClockEarly;
  }

  /** Call it again after each change of the troop. */
  showSides(fight: Fight) {
    this.#fight = fight;
    CAMPS.forEach((camp, side) => {
      this.powers[side].rollTo(shownPower(fight, camp));
      this.lamps[side].show(heroIdsOf(fight, camp));
    });
  }

  showClock() {
    this.titlePlates[this.#usedTitle].active = false;
    this.clock.active = true;
  }

  override lateUpdate() {
    const fight = this.#fight;
    if (!fight) return;
    for (let side = 0; side < CAMPS.length; side++) {
      const units = fight.campOf(CAMPS[side]);
      const health = units.reduce((sum, unit) => sum + unit.healthShare * unit.heroTotalHp, 0);
      this.healthBars[side].Progress = health / fight.totalHp(CAMPS[side]) || 0;
    }
    const seconds = Math.floor(fight.timeLeft);
    if (seconds === this.#shownSeconds) return;
    this.#shownSeconds = seconds;
    this.time.string = formatTime(seconds * 1000);
    this.time.color = seconds < RED_CLOCK_SECONDS ? color.lack : color.white;
  }

  onClickCampAdd(_: unknown, camp: string) {
    if (!this.#fight) return;
    playClickSound();
    UIView._ins.showView(ViewType.CampAddView, LayerType.uiLayer, heroIdsOf(this.#fight, Number(camp) as Camp));
  }
}

function heroIdsOf(fight: Fight, camp: Camp) {
  const { troop, heroes } = fight.side(camp);
  const heroIds = camp === CAMP.MINE ? troop : inBattleOrder(heroes).map(({ uuid }) => uuid);
  return heroIds.slice(0, TROOP_SIZE);
}

export function ScoreBoardPart({ board }: { board: Ref<ScoreBoard> }) {
  const [healthBars, powers, lamps] = [refs(MaskProgress, 2), refs(RollingNumber, 2), refs(CampLamps, 2)];
  const [plates, titles, titlePlates] = [refs(Node, 2), refs(Label, 2), refs(Node, 2)];
  const own = partsOf(ScoreBoard);
  const side = (camp: Camp, index: number) => {
    const isOther = camp === CAMP.OTHER;
    const name = isOther ? 'Other' : 'Mine';
    const fromEdge = (x: number) => (isOther ? PLATE.w - x : x);
    return (
      <Box x={isOther ? 400 : 24} y={60} {...PLATE}>
        <At ref={plates[index]}>
          <At x={fromEdge(0)} scaleX={isOther ? -1 : 1}>
            <Picture path={`images/fight/plate-${name.toLowerCase()}`} x={-4} y={-4} w={334} h={100} />
            <Bar name={`hp${name}`} bar={healthBars[index]} paint={isOther ? 'red' : 'green'} {...HEALTH} ghost />
          </At>
          <Icon icon="fist" x={fromEdge(34)} y={25} size={44} />
          <Title name={`power${name}`} x={fromEdge(64)} y={25} size={36} anchor={isOther ? 'end' : 'start'} max={180}>
            <RollingNumber ref={powers[index]} />
          </Title>
        </At>
        <LampRow
          name={`campAdd${name}`}
          lamps={lamps[index]}
          x={isOther ? PLATE.w - 206 : 0}
          y={PLATE.h + 8}
          mirrored={isOther}
          click={[ScoreBoard, 'onClickCampAdd', String(camp)]}
        />
      </Box>
    );
  };
  return (
    <Top name="scoreBoard">
      <BelowNotch />
      {CAMPS.map(side)}
      <At ref={own.versus} x={375} y={106}>
        <Icon path="images/fight/versus" size={124} />
        <Title string="VS" size={40} />
      </At>
      {TITLE_WIDTHS.map((w, i) => (
        <At ref={titlePlates[i]} active={false}>
          <MiddlePlate w={w} />
          <Title name="stageTitle" label={titles[i]} x={375} y={182} size={32} max={w - 24} />
        </At>
      ))}
      <At name="clock" ref={own.clock} active={false}>
        <MiddlePlate w={TITLE_WIDTHS[0]} />
        <Icon icon="clock" x={319} y={182} size={44} />
        <Title label={own.time} x={396} y={182} size={32} max={104} />
      </At>
      <ScoreBoard
        ref={board}
        parts={own}
        healthBars={healthBars}
        powers={powers}
        lamps={lamps}
        plates={plates}
        titles={titles}
        titlePlates={titlePlates}
      />
    </Top>
  );
}

const MiddlePlate = ({ w }: { w: number }) => (
  <Slab x={375 - w / 2} y={159} w={w} h={52} paint={color.plum} cutY={6} rim={3} />
);

const HEALTH = { x: 10, y: 47, w: 278, h: 34, share: 1 };
