/*
 * Ranks camera shakes from Low to SuperWeapon, and declares two scene components for full-screen
 * effects whose methods throw when called.
 */
namespace com.stonecrow.vyr.scenes.battle.ember;

public enum CameraShakingPower { Low, Medium, High, SuperWeapon }

public sealed class BattleFullScreenFlashEffector : SceneComponent
{
    public void Show(CameraShakingPower power) => throw Unbuilt.Yet;
    public void Hide() => throw Unbuilt.Yet;
}

public sealed class BattleFullScreenEventObjectEffector : SceneComponent
{
    public void Show(ClientEventObjectModelType model) => throw Unbuilt.Yet;
}
