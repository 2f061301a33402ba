namespace com.stonecrow.vyr.scenes.battle;

public static partial class EntitySelectionHelper
{
    public static void SelectAllUnitsOnMap2() => throw Unbuilt.Yet;
    public static Vector2 EntityPositionToScreenPoint(Camera camera, ClientEntity entity) => throw Unbuilt.Yet;
}
