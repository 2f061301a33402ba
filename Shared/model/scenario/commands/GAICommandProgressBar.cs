/*
 * Creates a progress bar for the counter of the last quest in the alliance's list and announces it
 * with the same values. It therefore has to run after the GAICommandQuest that it belongs to, and
 * before another quest joins that list.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandProgressBar : GAICommand
{
    public override int EntityType => 1162;

    public int Header { get; set; }
    public int Hint { get; set; }
    public bool ShowValue { get; set; }
    public bool ValueHint { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Header >= 0, "Invalid header = ", Header);
        GAICheck.that(Hint >= 0, "Invalid hint = ", Hint);
        return -1;
    }

    /// <summary>Shows the counter of the latest quest, if it has one.</summary>
    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        // Quests that GAICommandQuest puts into the side's own list are not seen here.
        List<Quest> quests = battle.Alliances[side.Alliance].Quests;
        if (quests.Count == 0 || quests[^1].Counter == null)
        {
            return;
        }

        int amount = quests[^1].Amount;
        // Bars are keyed by counter, so a second bar for the same counter replaces the first
        // entry.
        battle.ProgressBars[quests[^1].Counter] = new ProgressBar
        {
            Side = side.Id,
            Amount = amount,
            Header = Header,
            Hint = Hint,
            ShowValue = ShowValue,
            ValueHint = ValueHint,
        };
        battle.CommandAdd.addCommandProgressBarCreate(side, amount, Header, Hint, ShowValue, ValueHint);
    }
}
