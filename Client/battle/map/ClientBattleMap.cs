namespace com.stonecrow.vyr.scenes.battle.entities;

public sealed class ClientBattleMap
{
    public ClientBattleMap(Battle battle) => throw Unbuilt.Yet;
    public BattleMap Map => throw Unbuilt.Yet;
    public Recti Rect => throw Unbuilt.Yet;
    public int Width => throw Unbuilt.Yet;
    public int Height => throw Unbuilt.Yet;
    public ClientBattleCell[,] Cells => throw Unbuilt.Yet;
    public Vector3[,] CellWorldPoints => throw Unbuilt.Yet;
    public Vector3[,] CenterCellWorldPoints => throw Unbuilt.Yet;
    public bool TryGetCell(Point2i cell, out ClientBattleCell battleCell) => throw Unbuilt.Yet;
    public bool IsValidCell(Point2i cell) => throw Unbuilt.Yet;
    public bool IsValidCell(int cellX, int cellY) => throw Unbuilt.Yet;
    public Point2i EnsureCellWithinMap(Point2i cell) => throw Unbuilt.Yet;
    public Point2i EnsureLogicPointWithinMap(Point2i logicPoint) => throw Unbuilt.Yet;
    public static Vector3 RaycastDown(Vector3 point) => throw Unbuilt.Yet;
}
