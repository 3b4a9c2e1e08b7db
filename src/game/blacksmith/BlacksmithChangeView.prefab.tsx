/** Two pages, the name of the one on screen, and the arrows. */
import { Label, Node, prefab, ref, refs } from '#engine';
import { BelowNotch, Blocker, CloseButton, Page, Ribbon, RoundButton, Top } from '#game/common/widgets';
import { BlacksmithChangeView } from './BlacksmithChangeView';
import { BlacksmithChangeNode, WorkshopPage } from './chooser/BlacksmithChangeNode';

export default prefab(() => {
  const [pages, Title, [left, right]] = [refs(BlacksmithChangeNode, 2), ref(Label), refs(Node, 2)];
  const View = BlacksmithChangeView;
  return (
    <Page name="BlacksmithChangeView">
      <View {...{ pages, Title, left, right }} />
      <Blocker />
      {pages.map((page) => (
        <WorkshopPage page={page} onGo={[View, 'onClickGo']} />
      ))}
      <Ribbon x={115} y={140} h={92} label={Title} />
      <RoundButton
        name="left"
        ref={left}
        mark="arrowLeft"
        x={24}
        y={620}
        size={96}
        click={[View, 'onClickArrow', '-1']}
      />
      <RoundButton
        name="right"
        ref={right}
        mark="arrowRight"
        x={630}
        y={620}
        size={96}
        click={[View, 'onClickArrow', '1']}
      />
      <Top>
        <BelowNotch />
        <CloseButton x={654} y={60} click={[View, 'onClickClose']} />
      </Top>
    </Page>
  );
});
