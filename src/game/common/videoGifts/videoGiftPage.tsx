/** The look of a gift for a video, which stamina, gold and tickets share. */
import { Mask, type Node, partsOf, prefab, refs } from '#engine';
import {
  BalancedText,
  Box,
  Candy,
  CandyButton,
  color,
  Dialog,
  Flat,
  Icon,
  Page,
  Rays,
  Text,
  Title,
  type Words,
} from '../widgets';
import type { VideoGiftView } from './VideoGiftView';

const WINDOW = { x: 40, y: 122, w: 500, h: 210 };

export const videoGiftPage = (
  Screen: new () => VideoGiftView,
  title: string,
  mark: string,
  peek?: () => Node,
  offer: Words = { text: 'RES_VIDEO_TIP' },
) =>
  prefab(() => {
    const view = partsOf(Screen);
    const claims = refs(Candy, 2);
    const claim = {
      name: 'claim',
      x: 110,
      y: 394,
      size: [360, 104],
      click: [Screen, 'onClickGet'],
      main: true,
      paint: 'green',
    } as const;
    return (
      <Page name={Screen.name}>
        <Screen parts={view} claims={claims} />
        <Dialog w={580} h={540} title={title} close={[Screen, 'onClickClose']} peek={peek?.()}>
          <BalancedText {...offer} x={290} y={86} w={500} h={60} size={29} strong />
          <Box {...WINDOW}>
            <Mask radius={28} />
            <Flat w={WINDOW.w} h={WINDOW.h} paint="#cfe9ff" radius={0} />
            <Rays x={250} y={100} r={330} paint="#e6f4ff" />
          </Box>
          <Flat {...WINDOW} radius={28} line={4} ink={color.paperEdge} />
          <Icon icon={mark} x={290} y={205} size={150} />
          <Title name="amount" label={view.amountLab} x={290} y={300} size={50} />
          <Text name="left" label={view.countLab} x={290} y={362} anchor="middle" paint={color.muted} />
          <CandyButton {...claim} ref={view.norNode} candy={claims[0]} text="COMMON_GET" mark="camera" />
          <CandyButton {...claim} ref={view.vipNode} candy={claims[1]} text="VIP_PRIVILEGE" mark="crown" />
        </Dialog>
      </Page>
    );
  });
