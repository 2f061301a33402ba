/*
 * Puts a bonus chest on the map at a place that GAIAct.findPlace picks from X, Y, Radius and
 * Occupation. The chest and GAIAct.passPlace both get the place found, which may differ from X and
 * Y.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBonusChest : GAICommand
{
    public override int EntityType => 1102;

    public int Amount { get; set; }
    public sbyte Model { get; set; }
    public sbyte Occupation { get; set; }
    public sbyte Radius { get; set; }
    public sbyte Type { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        // Only the cell itself has to lie on the map, not the whole radius around it.
        GAICheck.place(battle, X, Y);
        GAICheck.that(Amount >= 0, "Invalid amount = ", Amount);
        GAICheck.that(Radius >= 0, "Invalid radius = ", Radius);
        return -1;
    }

    public override void execute(Battle battle)
    {
        // Without a place no chest is made and no place is passed on.
        if (GAIAct.findPlace(battle, X, Y, Radius, Occupation, true) is { } place)
        {
            BonusChestAct.createBonusChest(battle, place.X, place.Y, Type, Model, Occupation, Amount);
            GAIAct.passPlace(battle, place);
        }
    }
}
