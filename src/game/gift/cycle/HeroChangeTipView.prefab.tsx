/** The dialog that confirms a star swap. */
import { prefab, refs } from '#engine';
import { HeroHead, HeroItem } from '#game/common/cells';
import { ArrowRight } from '#game/common/triumph/ChangeRow';
import { CandyButton, Dialog, Page, Row } from '#game/common/widgets';
import { HeroChangeTipView } from './HeroChangeTipView';

export const bundles = ['icons-cells'];

export default prefab(() => {
  const [before, after] = [refs(HeroItem, 2), refs(HeroItem, 2)];
  const close = [HeroChangeTipView, 'onClickClose'] as const;
  return (
    <Page name="HeroChangeTipView">
      <HeroChangeTipView before={before} after={after} />
      <Dialog h={620} title="YIXZH_8" close={close}>
        {before.map((head, i) => (
          <Row x={40} y={74 + i * 190} w={540} h={176}>
            <HeroHead item={head} x={62} y={18} size={136} />
            <ArrowRight x={270} y={86} size={64} />
            <HeroHead item={after[i]} x={342} y={18} size={136} />
          </Row>
        ))}
        <CandyButton name="cancel" x={24} y={472} size={[280, 92]} paint="blue" text="HERO_CANCEL" click={close} />
        <CandyButton
          name="confirm"
          x={316}
          y={472}
          size={[280, 92]}
          text="YIXZH_7"
          click={[HeroChangeTipView, 'onClickChange']}
        />
      </Dialog>
    </Page>
  );
});
