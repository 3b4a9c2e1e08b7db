/** The scenes of the game. Each loads with the art bundle named after its folder. */
import { director } from '#engine';
import { Resource } from '#game/base/Resource';

export function addScenes() {
  director.addScene('WXLoadingScene', () => Resource.loadScreen('login/WXLoadingScene'));
  director.addScene('LoadingScene', () => Resource.loadScreen('login/LoadingScene'));
  director.addScene('MainScene', () => Resource.loadScreen('main/MainScene'));
}
