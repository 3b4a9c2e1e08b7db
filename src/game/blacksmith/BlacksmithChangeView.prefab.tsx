/** Two pages, the name of the one on screen, and the arrows. */
import { partsOf, prefab, refs } from '#engine';
import { BelowNotch, Blocker, CloseButton, Page, Ribbon, RoundButton, Top } from '#game/common/widgets';
import { BlacksmithChangeView } from './BlacksmithChangeView';
import { BlacksmithChangeNode, WorkshopPage } from './chooser/BlacksmithChangeNode';

export default prefab(() => {
  const view = partsOf(BlacksmithChangeView);
  const pages = refs(BlacksmithChangeNode, 2);
  return (
    <Page name="BlacksmithChangeView">
      <BlacksmithChangeView parts={view} pages={pages} />
      <Blocker />
      {pages.map((page) => (
        <WorkshopPage page={page} onGo={[BlacksmithChangeView, 'onClickGo']} />
      ))}
      <Ribbon x={115} y={140} h={92} label={view.Title} />
      <RoundButton
        name="left"
        ref={view.left}
        mark="arrowLeft"
        x={24}
        y={620}
        size={96}
        click={[BlacksmithChangeView, 'onClickArrow', '-1']}
      />
      <RoundButton
        name="right"
        ref={view.right}
        mark="arrowRight"
        x={630}
        y={620}
        size={96}
        click={[BlacksmithChangeView, 'onClickArrow', '1']}
      />
      <Top>
        <BelowNotch />
        <CloseButton x={654} y={60} click={[BlacksmithChangeView, 'onClickClose']} />
      </Top>
    </Page>
  );
});
