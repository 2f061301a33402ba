/*
 * Declares a scene component whose method throws when it is called.
 */
namespace com.stonecrow.vyr.scenes.battle.ember;

public sealed class CameraShakeController : SceneComponent
{
    public void NewShake(int power, Vector3 position) => throw Unbuilt.Yet;
}
