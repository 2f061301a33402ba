/*
 * Collects units of a side into a pick, like GAICommandPickBuildings does for buildings, but can
 * also wait for units that are yet to be dropped. Mode chooses the source: units already present,
 * pending drops, or both. The pick is stored under Id at the end, even if it is still empty.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPickUnits : GAICommand
{
    public const sbyte TYPE_ANY = 0;
    public const sbyte TYPE_CATEGORY = 1;
    public const sbyte TYPE_EXACT = 2;
    public const sbyte MODE_SIMPLE = 0;
    public const sbyte MODE_CUTE_ONLY = 1;
    public const sbyte MODE_COMBINED = 2;

    public override int EntityType => 1147;

    public sbyte Amount { get; set; }
    public sbyte Base { get; set; }
    public int H { get; set; }
    public sbyte Id { get; set; }
    public sbyte Mode { get; set; }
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
        if (!GAIAct.checkPickSlot(battle, Id))
        {
            return;
        }

        BattleSide side = battle.Sides[SideId];
        QuestDynamics pick = GAIAct.startPick(battle, Olds);
        // The two tests overlap on purpose: MODE_COMBINED passes both, while each of the other
        // modes passes just one.
        if (Mode != MODE_CUTE_ONLY)
        {
            addUnits(battle, side, pick);
        }

        if (Mode != MODE_SIMPLE)
        {
            awaitDrops(side, pick);
        }

        GAIAct.storePick(battle, Id, pick);
    }

    private void addUnits(Battle battle, BattleSide side, QuestDynamics pick)
    {
        int taken = 0;
        foreach (Unit un in side.Units)
        {
            // Zero switches the limit off. Units that the pick already holds are skipped without
            // being counted, so Amount limits what this run adds.
            if (Amount != 0 && taken >= Amount)
            {
                return;
            }

            if (un is { Life: >= 1 } && GAIAct.isWanted(battle, this, un) && !pick.Units.Contains(un))
            {
                pick.Units.Add(un);
                taken++;
            }
        }
    }

    /// <summary>Units that are still to be dropped join the pick as they come.</summary>
    private void awaitDrops(BattleSide side, QuestDynamics pick)
    {
        foreach (TroopCute drop in side.TroopsCute)
        {
            // A negative Base accepts drops for any base.
            if (Base < 0 || drop.Base == Base)
            {
                // The pick keeps this command, and with it the criteria, while each matching drop
                // keeps the pick. Amount is not applied here, and without a matching drop the pick
                // isn't marked.
                pick.Incomplete = true;
                pick.Pick = this;
                drop.Picks.Add(pick);
            }
        }
    }
}
