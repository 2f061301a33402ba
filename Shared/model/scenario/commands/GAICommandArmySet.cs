/*
 * Gives a base its order for units. If SideId is the script's computer opponent, execute stores
 * the command in GAIInfoBase.Army, where it replaces the earlier order; for another side it goes
 * straight to GAIAct.orderUnits. checkBase names the base, so the script passes the command over
 * while that base is dead.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandArmySet : GAICommand
{
    public override int EntityType => 1100;

    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public GAIUnitSet[] Units { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandArmySet copy = (GAICommandArmySet)base.cloneMe();
        copy.Units = GAICopy.of(Units);
        return copy;
    }

    public override sbyte checkBase() => Base;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Interval >= -1, "Invalid interval = ", Interval);
        GAICheck.that(Base >= 0, "Invalid base = ", Base);
        GAICheck.units(battle, battle.Sides[SideId], Units);
        return Base;
    }

    /// <summary>The computer opponent of the script keeps the order and repeats it; other sides carry it out once.</summary>
    public override void execute(Battle battle)
    {
        if (SideId != battle.Info.Side)
        {
            GAIAct.orderUnits(battle, battle.Sides[SideId], this);
            return;
        }

        GAIInfoBase info = findBase(battle, Base);
        // findBase has already logged a base that doesn't exist, and the order is dropped.
        if (info != null)
        {
            // The command itself is stored, not a copy, so a later change to its Units or Interval
            // also changes the standing order.
            info.Army = this;
            info.TickArmy = battle.Info.Tick;
        }
    }
}
