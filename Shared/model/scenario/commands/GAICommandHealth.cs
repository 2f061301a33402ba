/*
 * Sets the living units and buildings of the current pick to a percentage of the full life of
 * their type. What they had left before plays no part, so the command can heal as well as harm. An
 * object that ends at 0 is sent into its normal dying or destruction steps.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandHealth : GAICommand
{
    public override int EntityType => 1129;

    public sbyte Health { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Health is >= 0 and <= 100, "Invalid health = ", Health);
        return -1;
    }

    public override void execute(Battle battle)
    {
        QuestDynamics pick = battle.QuestDynamics;
        if (pick == null)
        {
            return;
        }

        foreach (Unit un in pick.Units)
        {
            if (un.Life >= 1)
            {
                setLife(battle, un);
            }
        }

        foreach (Building bu in pick.Buildings)
        {
            if (bu.Life >= 1)
            {
                setLife(battle, bu);
            }
        }
    }

    private void setLife(Battle battle, Unit un)
    {
        // Multiplies before dividing and drops the rest: 33 percent of 50 gives 16, and 1 percent
        // of 50 gives 0, which kills the unit.
        un.Life = (short)(Health * un.UnType.Life / 100);
        battle.CommandAdd.addCommandUnitHealthChanged(un, un.Life);
        if (un.Life > 0)
        {
            return;
        }

        UnitAct.startUnitDying(battle, un, WeaponType.SHELL_CATEGORY_ROCKET, null, null);
        // A plane that dies while moving also has its flight map built anew, after dying has
        // started.
        if (UnitAct.isPlane(un) && un.Moving)
        {
            FlightAct.buildFlightMap(battle, un);
        }
    }

    private void setLife(Battle battle, Building bu)
    {
        bu.Life = bu.BuType.Levels[bu.Upg].Life * Health / 100;
        BattleAct.addCommandBuildingHealthChanged(battle, bu, bu.Life);
        if (bu.Life < 1)
        {
            // The change is reported with the computed life first; the building then gets -1
            // before it is destroyed.
            bu.Life = -1;
            BuildingAct.destroyBuilding(battle, bu, false, null);
        }
    }
}
