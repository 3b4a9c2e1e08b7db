/** A full box in rays of its colour. */
import { Node, partsOf, prefab, refs } from '#engine';
import { At, Blocker, Bob, Box, CandyButton, color, HStack, Icon, Page, Sparks, Title } from '#game/common/widgets';
import { Congratulations } from './Congratulations';
import { ShopDCGetView } from './ShopDCGetView';

const KINDS = [
  { paint: '#d9861c', box: 'goldBox' },
  { paint: '#8a4fd0', box: 'gemBox' },
  { paint: '#2a9d96', box: 'experienceBox' },
];

export const bundles = ['dealing', 'kit-banners'];

export default prefab(() => {
  const [grounds, boxes] = [refs(Node, KINDS.length), refs(Node, KINDS.length)];
  const view = partsOf(ShopDCGetView);
  return (
    <Page name="ShopDCGetView">
      <ShopDCGetView parts={view} grounds={grounds} boxes={boxes} />
      <Blocker />
      {KINDS.map(({ paint }, i) => (
        <Box ref={grounds[i]} w={750} h={1334} active={false}>
          <Congratulations paint={paint} />
        </Box>
      ))}
      <Box name="effectNode" w={750} h={1334}>
        {KINDS.map(({ box }, i) => (
          <At ref={boxes[i]} active={false}>
            <Icon path={`images/shop/${box}`} x={375} y={670} size={420}>
              <Bob />
            </Icon>
          </At>
        ))}
        <Sparks
          places={[
            [120, 470, 28],
            [640, 500, 30],
            [180, 390, 18],
            [570, 400, 20],
            [100, 760, 20],
            [656, 780, 24],
          ]}
        />
        <HStack x={375} y={948} gap={16}>
          <Icon sprite={view.rwdNode2} size={116} />
          <Title name="amount" label={view.rwdLab} size={72} paint={color.gold} max={520} />
        </HStack>
      </Box>
      <CandyButton
        name="confirm"
        x={210}
        y={1116}
        size={[330, 112]}
        text="COMMON_CONFIRM"
        click={[ShopDCGetView, 'onClickClose']}
        main
      />
    </Page>
  );
});
