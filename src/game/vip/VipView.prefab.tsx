/** The list of benefits, under a panel that unfolds and names what no longer needs a video. */
import { partsOf, prefab, Widget } from '#engine';
import {
  BalancedText,
  Box,
  CandyButton,
  Dialog,
  Figure,
  Icon,
  List,
  Page,
  Paragraph,
  Row,
  Tappable,
  Text,
  Well,
} from '#game/common/widgets';
import { VipRow } from './VipItem';
import { VipView } from './VipView';

const INNER = { x: 32, w: 616 };
const FOLD = { y: 166, h: 64, more: 116, paint: '#efe3ff' };
const FIELD = { y: 242, h: 454 };
const AD_LINE = 33.3;

export const bundles = ['icons-goods'];

export default prefab(() => {
  const view = partsOf(VipView);
  const term = { y: 724, size: [296, 108] } as const;
  return (
    <Page name="VipView">
      <VipView parts={view} />
      <Dialog
        w={680}
        h={890}
        y={250}
        title="VIP_TITLE"
        paint="violet"
        close={[VipView, 'onClickClose']}
        peek={<Figure who="bella" x={150} y={60} scale={0.8} />}
      >
        <BalancedText
          name="invitation"
          ref={view.invitation}
          text="VIP_NO_DESC"
          x={340}
          y={108}
          w={540}
          h={76}
          strong
        />
        <Text name="remaining" label={view.remaining} x={340} y={108} size={28} anchor="middle" max={600} rich />
        <Row {...INNER} y={FOLD.y} h={FOLD.h} paint={FOLD.paint} />
        <Box name="adPanel" ref={view.adPanel} {...INNER} y={FOLD.y + FOLD.h} h={FOLD.more} active={false}>
          <Row y={-FOLD.h} w={INNER.w} h={FOLD.h + FOLD.more} paint={FOLD.paint} />
          {[0, 1, 2].map((line) => (
            <Icon icon="check" x={92} y={16 + line * AD_LINE} size={30} />
          ))}
          <Paragraph text="VIP_AD_DESC" x={118} y={16} w={490} />
        </Box>
        <Tappable name="fold" {...INNER} y={FOLD.y} h={FOLD.h} click={[VipView, 'onClickAd']}>
          <Icon icon="camera" x={38} y={29} size={46} />
          <Text text="VIP_AD" x={72} y={30} size={24} max={480} strong />
          <Icon ref={view.adArrow} icon="arrowDown" x={INNER.w - 34} y={29} size={38} />
        </Tappable>
        <Well name="field" ref={view.field} {...INNER} {...FIELD}>
          <List
            list={view.list}
            item={<VipRow w={INNER.w - 24} />}
            x={3}
            y={4}
            w={INNER.w - 6}
            h={FIELD.h - 8}
            radius={22}
            top={10}
            bottom={8}
            spacing={8}
          >
            <Widget top={4} bottom={4} />
          </List>
        </Well>
        <CandyButton
          {...term}
          name="week"
          x={36}
          paint="blue"
          label={view.weekPrice}
          note={{ text: 'VIP_WEEK' }}
          click={[VipView, 'onClickWeek']}
        />
        <CandyButton
          {...term}
          name="month"
          x={348}
          label={view.monthPrice}
          note={{ text: 'VIP_MONTH' }}
          click={[VipView, 'onClickMonth']}
          main
        />
      </Dialog>
    </Page>
  );
});
