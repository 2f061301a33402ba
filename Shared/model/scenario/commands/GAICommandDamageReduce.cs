/*
 * Attaches this command, with its Values table, to the living units and buildings of the current
 * pick as their damage reduction. The pick is battle.QuestDynamics, so it has to be set before;
 * without one nothing happens.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDamageReduce : GAICommand
{
    public const int CATEGORY_NUCLEAR_MISSILE = 5;
    public const int CATEGORY_BUNKER = 6;

    public override int EntityType => 1178;

    public Coordinate[] Values { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandDamageReduce copy = (GAICommandDamageReduce)base.cloneMe();
        copy.Values = GAICopy.of(Values);
        return copy;
    }

    /// <summary>An empty table ends an earlier one.</summary>
    public override void execute(Battle battle)
    {
        QuestDynamics pick = battle.QuestDynamics;
        if (pick == null)
        {
            return;
        }

        // The objects refer to this very command, so a later change to its Values would reach
        // them. A null table counts as empty.
        GAICommandDamageReduce reduce = Values is { Length: > 0 } ? this : null;
        foreach (Unit un in pick.Units)
        {
            un.DamageReduce = un.Life > 0 ? reduce : un.DamageReduce;
        }

        foreach (Building bu in pick.Buildings)
        {
            bu.DamageReduce = bu.Life > 0 ? reduce : bu.DamageReduce;
        }
    }
}
