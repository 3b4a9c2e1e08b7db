/** The game inside a chat or video app. */
import { director, Fill, Label, Node, screen, tween } from '#engine';
import { startEngine } from '#engine/miniGame/start';
import { LOCAL_SERVER, setting } from '#game/data/settings';
import { i18n } from '#game/i18n/i18n';
import { endGame, findMiniGameHost } from '#game/platform/miniGame/host';
import { startLanguage } from './game/login/startLanguage';
import { ENGINE_OPTIONS, startGame } from './game/start';

/**
 * After this, the player reads why the game has not started yet. The app itself may wait for a minute before it gives up a
 * download, and the game asks three times.
 */
const PATIENCE_SECONDS = 20;

/** Without its first assets or the graphics card, the game has to be started anew: the app says so, and ends it. */
function giveUp(error: unknown) {
  console.error('The game cannot go on:', error);
  i18n.init(startLanguage());
  const [title, content, confirmText] = ['GAME_TITLE', 'HERO_BUFF_124', 'COMMON_CONFIRM'].map((key) => i18n.t(key));
  const host = findMiniGameHost();
  const leave = () => host && endGame(host);
  host?.showModal({ title, content, confirmText, success: leave, fail: leave });
}

/**
 * A dashed ring that turns until the first scene takes its place: the pictures of that come from the web. If they take
 * long, it also says why.
 */
function showStarting() {
  const ring = director.scene.addChild(new Node('starting'));
  ring.setPosition(screen.width / 2, screen.height / 2);
  for (let angle = 0; angle < 360; angle += 36) {
    const dash = ring.addChild(new Node('dash'));
    dash.setSize(12, 14);
    // Each lies three times its width from the middle of the ring, and is turned about that.
    dash.setAnchor(-3, 0.5);
    dash.angle = angle;
    dash.addComponent(Fill, { color: '#ffc431' });
  }
  tween(ring).by(2, { angle: -360 }).repeatForever().start();

  const reason = director.scene.addChild(new Node('reason'));
  reason.setPosition(ring.x, ring.y - 100);
  const explain = () => reason.addComponent(Label, { string: i18n.t('LOGIN_NO_ASSETS'), fontSize: 30, bold: true });
  tween(reason).delay(PATIENCE_SECONDS).call(explain).start();
}

const onCardLost = () => giveUp(new Error('The graphics card did not come back'));
startEngine({ ...ENGINE_OPTIONS, site: setting('ASSETS', `${LOCAL_SERVER}/dist/assets/`), onCardLost })
  .then(showStarting)
  .then(startGame)
  .catch(giveUp);
