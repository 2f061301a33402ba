namespace com.stonecrow.vyr.ember;

/// <summary>Keeps the ear at the battlefield's camera, turned as it is but never tilted.</summary>
public sealed class BattleAudioListenerPositioner : SceneComponent
{
    protected override void OnLateUpdate()
    {
        var camera = ClientBattleContext.Screen!.BattlefieldCamera;
        Transform.Position = camera.Position;
        Transform.EulerAngles = new Vector3(0, camera.RotationY, 0);
    }
}
