/*
 * Base of Dummy and EmptyTarget, which set DynCategory themselves; a subclass that does not leaves
 * it 0, the value for a building.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

/// <summary>An object that stands on the battlefield.</summary>
public abstract partial class Dynamic : Entity
{
    protected Dynamic()
    {
    }

    protected Dynamic(sbyte category)
    {
        DynCategory = category;
    }

    public sbyte Alliance { get; set; }
    public sbyte DynCategory { get; set; }
    public BattleSide Side { get; set; }
}
