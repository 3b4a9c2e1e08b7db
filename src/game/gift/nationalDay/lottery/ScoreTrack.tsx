/** A bar that counts the hunts of this round, and the gifts that stand along it. */
import { Component, type Label, partsOf, type Ref } from '#engine';
import type { GoodsTipBox } from '#game/common/cells/GoodsTip';
import { At, Bar, color, Icon, Row, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { BaseContent } from '#game/module/BaseContent';
import type { MaskProgress } from '#game/module/MaskProgress';
import { boxLook, showContents } from '../boxes';
import { GiftOnTrack, type ScoreGift } from './NationalLotteryGiftItem';

const TRACK = { x: 122, y: 72, w: 552 };

const giftsOfRound = () => Data.practiceScoreRewardsConfig.filter(({ round }) => round === Data.PracticeData.round);

export class ScoreTrack extends Component {
  GiftProgress!: MaskProgress;
  GiftNode!: BaseContent<ScoreGift>;
  GiftScoreLab!: Label;

  initProgress() {
    const { round, score, scoreGot } = Data.PracticeData;
    const gifts = giftsOfRound();
    if (gifts.length === 0) return;
    const lastOfRoundBefore = Data.practiceScoreRewardsConfig.find(({ id }) => round > 1 && id === gifts[0].id - 1);
    const base = lastOfRoundBefore?.score ?? 0;
    const shareOf = (hunts: number) => Math.min(1, (hunts - base) / (gifts[gifts.length - 1].score - base));
    this.GiftNode.setData(
      gifts.map((row, i) => {
        const got = Boolean(scoreGot[row.id]);
        const place = { _posX: shareOf(row.score) * TRACK.w, hunts: row.score - base, icon: boxLook(i, gifts.length) };
        return { ...row, ...place, got, _canGot: !got && row.score <= score };
      }),
    );
    this.GiftScoreLab.string = String(score - base);
    this.GiftProgress.Progress = shareOf(score);
  }

  showRwdTip(tip: GoodsTipBox, index: number) {
    showContents(tip, this.GiftNode.node.children[index], giftsOfRound()[index], Data.PracticeData.scoreGot);
  }
}

export function Presents({ track, y }: { track: Ref<ScoreTrack>; y: number }) {
  const own = partsOf(ScoreTrack);
  const gift = <GiftOnTrack />;
  return (
    <At name="track" y={y}>
      <ScoreTrack ref={track} parts={own} />
      <Row x={24} w={702} h={126} paint={color.paper} />
      <Bar {...TRACK} y={TRACK.y - 15} h={30} paint="yellow" bar={own.GiftProgress} />
      <Icon icon="shovel" x={74} y={TRACK.y - 18} size={80} />
      <Title name="score" label={own.GiftScoreLab} x={74} y={TRACK.y + 24} size={30} max={80} />
      <At active={false}>{gift}</At>
      <At x={TRACK.x} y={TRACK.y - 42}>
        <BaseContent ref={own.GiftNode} item={gift} />
      </At>
    </At>
  );
}
