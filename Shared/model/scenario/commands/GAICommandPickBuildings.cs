/*
 * Collects living buildings of a side that fit this command's criteria into a pick, which other
 * commands then use as their target. GAIAct starts the pick, tests each building against the
 * criteria and stores the result under Id.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPickBuildings : GAICommand
{
    public const sbyte TYPE_ANY = 0;
    public const sbyte TYPE_CATEGORY = 1;
    public const sbyte TYPE_EXACT = 2;

    public override int EntityType => 1145;

    public sbyte Amount { get; set; }
    public sbyte Base { get; set; }
    public int H { get; set; }
    public sbyte Id { get; set; }
    public sbyte Olds { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.pick(Id, Type, Subtype, Amount, Base, Olds);
        return -1;
    }

    public override void execute(Battle battle)
    {
        // Leaving here keeps the present pick untouched, as nothing has been started yet.
        if (!GAIAct.checkPickSlot(battle, Id))
        {
            return;
        }

        QuestDynamics pick = GAIAct.startPick(battle, Olds);
        int taken = 0;
        foreach (Building bu in battle.Sides[SideId].Buildings)
        {
            // An Amount of 0 means no limit. Only newly added buildings count: a pick that starts
            // with 3 and has Amount 2 can end with 5.
            if (Amount != 0 && taken >= Amount)
            {
                break;
            }

            if (bu is { Life: >= 1 } && GAIAct.isWanted(battle, this, bu) && !pick.Buildings.Contains(bu))
            {
                pick.Buildings.Add(bu);
                taken++;
            }
        }

        GAIAct.storePick(battle, Id, pick);
    }
}
