/** The crown on its cushion, the player's level with its progress, and a page for each level. */
import { partsOf, prefab, refs } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  Bar,
  BelowNotch,
  color,
  Disc,
  Icon,
  light as lighter,
  Page,
  Rays,
  Ribbon,
  RoundButton,
  Slab,
  Text,
  Title,
  Top,
  Veil,
} from '#game/common/widgets';
import { MarketPrivilegeView } from './MarketPrivilegeView';
import { LevelPage } from './privilege/LevelPage';
import { MarketPrivilegePageItem } from './privilege/MarketPrivilegePageItem';
import { PrivilegeProgress } from './privilege/PrivilegeProgress';

export const bundles = ['vip', 'icons-cells', 'icons-goods', 'scenery-statues'];

export default prefab(() => {
  const view = partsOf(MarketPrivilegeView);
  const progress = partsOf(PrivilegeProgress);
  const pages = refs(MarketPrivilegePageItem, 2);
  return (
    <Page name="MarketPrivilegeView">
      <MarketPrivilegeView parts={view} pages={pages} />
      <PrivilegeProgress parts={progress} />
      <At x={375} y={667}>
        <Scenery place="statues" />
      </At>
      <Veil name="dusk" alpha={0.28} />
      <Rays x={375} y={262} r={1400} paint="#fff3c0" opacity={82} />
      <Disc ref={view.light} x={375} y={258} r={116} paint={lighter(color.yellow, 0.5)} opacity={178} />
      <Icon ref={view.emblem} path="images/vip/crownCushion" x={375} y={248} size={180} />
      <Ribbon x={125} y={62} w={500} paint="violet" text="HERO_BUFF_224" art="images/lettered/HERO_BUFF_224" />
      <Slab x={113} y={353} w={524} h={100} radius={32} paint="#4a2b78" cutY={7} />
      <Title
        name="standing"
        label={progress.level}
        x={140}
        y={398}
        size={36}
        anchor="start"
        paint={color.yellow}
        max={92}
      />
      <Bar name="points" bar={progress.bar} label={progress.score} x={246} y={370} w={360} h={34} paint="yellow" />
      <Text
        name="goal"
        label={progress.goal}
        x={426}
        y={424}
        size={23}
        paint="#f0e4ff"
        anchor="middle"
        max={380}
        rich
      />
      <At>
        <At ref={view.strip}>
          {pages.map((page) => (
            <LevelPage page={page} />
          ))}
        </At>
      </At>
      <RoundButton
        name="left"
        ref={view.leftArrow}
        mark="arrowLeft"
        x={4}
        y={690}
        click={[MarketPrivilegeView, 'onClickBtnCheck', '1']}
      />
      <RoundButton
        name="right"
        ref={view.rightArrow}
        mark="arrowRight"
        x={662}
        y={690}
        click={[MarketPrivilegeView, 'onClickBtnCheck', '2']}
      />
      <Top>
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[MarketPrivilegeView, 'onClickClose']} />
      </Top>
    </Page>
  );
});
