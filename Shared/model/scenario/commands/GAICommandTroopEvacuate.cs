/*
 * Adds an evacuation zone for the picked units to battle.EvacList. The marks of who has been
 * evacuated are kept in one of two places: in a list of the zone's own when OwnData is not 0, or
 * else on the units themselves.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTroopEvacuate : GAICommand
{
    public override int EntityType => 1159;

    public int H { get; set; }
    public sbyte OwnData { get; set; }
    public sbyte Remove { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y, W, H);
        GAICheck.that(W >= 1, "Invalid w = ", W);
        GAICheck.that(H >= 1, "Invalid h = ", H);
        GAICheck.that(Remove is 0 or 1, "Invalid remove = ", Remove);
        return -1;
    }

    /// <summary>Opens a zone for the picked units. Without a pick there is nobody to evacuate.</summary>
    public override void execute(Battle battle)
    {
        QuestDynamics pick = battle.QuestDynamics;
        if (pick == null)
        {
            return;
        }

        var zone = new Evacuation { X = X, Y = Y, W = W, H = H, Remove = Remove != 0, Units = pick };
        if (OwnData != 0)
        {
            // Makes one false entry per picked unit, dead ones included, so the list is as long as
            // pick.Units: three units give three entries.
            zone.Evacuated = [.. new bool[pick.Units.Count]];
        }
        else
        {
            foreach (Unit un in pick.Units)
            {
                // The mark on a unit may still be set from before, so it is cleared before the
                // zone is added. Dead units keep theirs.
                if (un.Life > 0)
                {
                    un.Evacuated = false;
                }
            }
        }

        battle.EvacList.Add(zone);
    }
}
