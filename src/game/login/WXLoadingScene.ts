/** A mini-game's very first scene: the picture stands while the game's scripts are fetched. */
import { Component, DESIGN_HEIGHT, director, type Node, random } from '#engine';
import { Resource } from '#game/base/Resource';
import { withTimeout } from '#game/base/withTimeout';
import { Toast } from '#game/module/Toast';
import type { LoadingBar } from './scene/LoadingBar';

const PATIENCE_MS = 10_000;
/** The time after which a lost file is requested again. */
const RETRY_SECONDS = 3;

export class WXLoadingScene extends Component {
  bar!: LoadingBar;
  deck!: Node;

  start() {
    Toast.init();
    this.onResize();
    this.bar.progress = random.int(5, 10) / 1000;
    this.bar.node.active = true;
    void this.moveOn();
  }

  onResize() {
    this.deck.y = -(this.node.height - DESIGN_HEIGHT) / 4;
  }

  private async moveOn() {
    // If they fail, the login scene requests them again, and can show the player an error.
    await fetchScreen('main/MainScene').catch((error) => console.warn('The scripts did not come:', error));
    try {
      await fetchScreen('login/LoadingScene');
      this.bar.progress = 1;
      await director.loadScene('LoadingScene');
    } catch (error) {
      console.warn('The login did not open:', error);
      if (this.isValid) this.scheduleOnce(this.moveOn, RETRY_SECONDS);
    }
  }
}

const fetchScreen = (path: string) => withTimeout(Resource.preloadScreen(path), PATIENCE_MS);
