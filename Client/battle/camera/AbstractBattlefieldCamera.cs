namespace com.stonecrow.vyr.scenes.battle;

public abstract class AbstractBattlefieldCamera : SceneComponent
{
    public event Action? OnMovementFinished { add { } remove { } }
    public Camera CachedCamera => throw Unbuilt.Yet;
    public Transform CachedTransform => throw Unbuilt.Yet;
    public Locker TranslateDisableLocker => throw Unbuilt.Yet;
    public bool IsCameraMoved => throw Unbuilt.Yet;
    public Vector3 Position { get; set; }
    public float RotationX => throw Unbuilt.Yet;
    public float RotationY { get; set; }
    public float Distance { get; set; }
    public float DistanceMin { get; set; }
    public float DistanceMax { get; set; }
    public float DistanceMaxExt => throw Unbuilt.Yet;
    public float DistanceMaxExtFactor { get; set; }
    public float AngulationMin { get; set; }
    public float AngulationMax { get; set; }
    public void SetDistanceMax(float distanceMax) => throw Unbuilt.Yet;
    public void TranslateTo(Vector3 position) => throw Unbuilt.Yet;
    public void TranslateTo(Vector3 position, float rotationY, float distance, bool useDistanceMaxExt) => throw Unbuilt.Yet;
    public void TranslateToWithoutStopping(Vector3 position, float rotationY, float distance, bool useDistanceMaxExt) => throw Unbuilt.Yet;
    public void StopMovement(BattlefieldCameraStopMovementStyle stopStyle) => throw Unbuilt.Yet;
}

public class SimpleBattlefieldCamera : AbstractBattlefieldCamera;
