namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

public class GHUnitMining : AbstractGestureHandler
{
    public sealed record MineSetItem(short CellX, short CellY, MineType Prototype, SceneObject MarkerObject);
    public MineType? Prototype { get; set; }
    public IReadOnlyList<MineSetItem> Mines => throw Unbuilt.Yet;
    public int MinesCount => throw Unbuilt.Yet;
    public void ClearMark(int cellX, int cellY) => throw Unbuilt.Yet;
}
