using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

/// <summary>What buildings and walls have in common for the view, for repair and for sight.</summary>
public interface IBuilding
{
    BattleSide Side { get; }
    BuildingType BuType { get; }
    BuildingRepair Repair { get; set; }
    sbyte Upg { get; }
    int Life { get; set; }
    short Angle { get; }
    short X { get; }
    short Y { get; }
    sbyte State { get; }
    bool Destroyed { get; }

    /// <summary>Only a working building is repaired.</summary>
    bool Active { get; }

    int RepairDelayTick { get; }
    int RepairNextTick { get; set; }
    sbyte[] Visible { get; }

    /// <summary>The view has been told of it and not yet of its erasure.</summary>
    bool CreatedOnClient { get; set; }
}
