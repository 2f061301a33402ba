/*
 * Pairs a unit type with a count and checks both against a side.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAIUnitSet : StoneCrowSerializable
{
    public int Count { get; set; }
    public int Type { get; set; }

    public GAIUnitSet cloneMe() => (GAIUnitSet)MemberwiseClone();

    public void verifyVariables(Battle battle, BattleSide side)
    {
        // The type must be found among the side's own unit types, and a count of 0 is refused like
        // a negative one.
        GAICheck.that(BattleAct.getEntityOrNull(battle, side.UnTypes, Type, side) != null, "Invalid unit type = ", Type);
        GAICheck.that(Count > 0, "Invalid unit count = ", Count);
    }
}
