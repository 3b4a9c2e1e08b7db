/** What an elite fight shows of its own: the coming of the second troop, and the stars of a win. */
import { easing, Node, ref, refs, tween } from '#engine';
import { At, Burst, Confetti, Page, Paper, Ribbon, TapAnywhere, TapToClose } from '#game/common/widgets';
import { Crowd } from '#game/fight/ending/Crowd';
import { StatisticsButton } from '#game/fight/ending/EndPanel';
import type { PageButtons } from '#game/fight/FightMode';
import type { Banner } from '#game/fight/hud/StartBanner';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { BigStars, Condition } from './stars';

const BANNER_SECONDS = 1.3;
const LINE = { x: 74, y: 838, w: 602, h: 72, step: 81, rise: 60 };
const SLAM = { after: 0.4, apart: 0.25, seconds: 0.18 };

function cheering(heroes: number[], y: number) {
  const crowd = ref(Crowd);
  const node = (
    <At x={375} y={y}>
      <Crowd ref={crowd} />
    </At>
  );
  crowd.value.cheer(heroes);
  return node;
}

export const secondTroopBanner = (heroes: number[]): Banner => ({
  seconds: BANNER_SECONDS,
  content: (
    <Page name="secondTroop">
      {cheering(heroes, 500)}
      <Ribbon x={35} y={500} w={680} h={140} paint="yellow" text="FIGHT_TEAM" values={{ 1: 2 }} size={80} />
    </Page>
  ),
});

interface Win {
  heroes: number[];
  /** The conditions of the stage, and those of them that were met in this win or before. */
  conditions: number[];
  met: number[];
  stars: { before: number; now: number };
}

export function winPage({ heroes, conditions, met, stars }: Win, { close, statistics }: PageButtons) {
  const [starRow, lines] = [ref(Node), refs(Node, conditions.length)];
  const page = (
    <Page name="win">
      <Burst paint="#3d8fe0" y={420} />
      <TapAnywhere click={close} />
      <Confetti y={-190} h={930} count={56} />
      {cheering(heroes, 512)}
      <Ribbon x={35} y={520} w={680} h={140} paint="yellow" text="COMMON_WIN" size={92} />
      <Paper x={40} y={736} w={670} h={384} />
      <BigStars ref={starRow} x={375} y={752} size={116} won={stars.now} />
      {conditions.map((id, index) => (
        <Condition
          ref={lines[index]}
          id={id}
          isMet={met.includes(id)}
          number={index + 1}
          x={LINE.x}
          y={LINE.y + LINE.rise + index * LINE.step}
          w={LINE.w}
          h={LINE.h}
          opacity={0}
        />
      ))}
      <StatisticsButton click={statistics} />
      <TapToClose y={1294} />
    </Page>
  );
  lines.forEach(({ value: line }, index) => {
    tween(line)
      .delay(0.2 * index)
      .to(0.5, { y: line.y + LINE.rise, opacity: 255 }, easing.quadOut)
      .start();
  });
  starRow.value.getChildByName('won')?.children.slice(stars.before).forEach(slam);
  return page;
}

function slam(star: Node, turn: number) {
  Object.assign(star, { scale: 2.2, opacity: 0 });
  tween(star)
    .delay(SLAM.after + turn * SLAM.apart)
    .to(SLAM.seconds, { scale: 1, opacity: 255 }, easing.sineIn)
    .call(() => SoundManager._ins.playEffect(SoundType.collect))
    .start();
}
