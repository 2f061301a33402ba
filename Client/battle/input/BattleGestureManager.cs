namespace com.stonecrow.vyr.scenes.battle;

public class BattleGestureManager : LoomGestureManager
{
    public AbstractGestureHandler? ActiveGestureHandler { get; set; }
    public float UnitSelectionSpotRadiusInPixels => throw Unbuilt.Yet;
}
