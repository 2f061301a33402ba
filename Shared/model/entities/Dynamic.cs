/*
 * Gives subclasses such as Dummy and EmptyTarget their alliance, side and category.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

public abstract partial class Dynamic : Entity
{
    public sbyte Alliance { get; set; }
    public sbyte DynCategory { get; set; }
    public BattleSide Side { get; set; }
}
