/*
 * Holds the state of a wall of one cell, while WallAct creates, builds, regenerates and fells it.
 * Life is positive while the wall stands, becomes -1 when it falls, counts down through the ruins
 * and ends at 0 once the cell is free.
 */
namespace com.stonecrow.vyr.entities;

public sealed partial class Wall : Dynamic, IBuilding
{
    public override int EntityType => 59;

    public Wall()
    {
        DynCategory = 7;
    }

    public sbyte Base { get; set; }
    public Coordinate[] Collider { get; set; } = new Coordinate[4];
    public sbyte Connected { get; set; }
    public bool Deploy { get; set; }
    public bool Destroyed { get; set; }
    public int Life { get; set; }
    public bool LifeChanged { get; set; }
    public bool MinesChecked { get; set; }
    /// <summary>
    /// The sum of 1 for a wall below, 2 left, 4 right and 8 above, so 6 means left and right.
    /// </summary>
    public sbyte Neighbor { get; set; }
    public int RegenerateNextMillitick { get; set; }
    public int RegenerateNextTick { get; set; }
    public BuildingRepair Repair { get; set; }
    public int RepairDelayTick { get; set; }
    public int RepairNextTick { get; set; }
    public sbyte State { get; set; }
    public int TickConstr { get; set; }
    public sbyte[] Visible { get; set; }
    public BuildingType WallType { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    [SerializationIgnore]
    public bool CreatedOnClient { get; set; }

    public BuildingType BuType => WallType;
    public sbyte Upg => 0;
    public short Angle => 0;

    bool IBuilding.Active => Connected > 0;
}
