namespace com.stonecrow.vyr.scenes.battle;

public partial class BattlefieldCamera : AbstractBattlefieldCamera
{
    public float DistanceDefault { get; set; }
    public float MapPadding => throw Unbuilt.Yet;
    public Vector3 SavePosition => throw Unbuilt.Yet;
    public float SaveRotationY => throw Unbuilt.Yet;
    public float SaveDistance => throw Unbuilt.Yet;
    public int VisibleVersion => throw Unbuilt.Yet;
    public int TransformVersion => throw Unbuilt.Yet;
    public Recti VisibledCellRect => throw Unbuilt.Yet;
    public bool IsWorldPointWithinScreen(Vector3 worldPoint) => throw Unbuilt.Yet;
    public bool IsInScreen(Point2i cell) => throw Unbuilt.Yet;
    public static Recti GetVisibledCellRect(Recti screenRect, BattlefieldCamera battlefieldCamera) => throw Unbuilt.Yet;
    public static Point2i GetAngularCoordinates(Vector2 point, Camera camera, ClientBattleMap map) => throw Unbuilt.Yet;
    public void StartMovement(Vector3 position, int duration, BattlefieldCameraMovementMeasure durationMeasure) => throw Unbuilt.Yet;
    public void StartMovement(Vector3 position, float rotationY, float distance, int duration, BattlefieldCameraMovementMeasure durationMeasure, bool isShortestRotation, BattlefieldCameraStopMovementStyle stopStyle) => throw Unbuilt.Yet;
    public void MoveToTop(int duration, BattlefieldCameraMovementMeasure durationMeasure) => throw Unbuilt.Yet;
    public void MoveToDefault(int duration, BattlefieldCameraMovementMeasure durationMeasure) => throw Unbuilt.Yet;
    public void SetFarClipForTop() => throw Unbuilt.Yet;
    public void SaveLocation() => throw Unbuilt.Yet;
}
