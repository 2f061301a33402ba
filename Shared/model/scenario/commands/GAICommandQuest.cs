/*
 * Turns the scripted settings into a Quest and adds it to the list of the side or of its alliance.
 * The quest takes up what earlier commands have left in the battle: the current pick, the gather
 * area and, for evacuations, the latest evacuation entry. Those commands must run first, as later
 * replacements don't reach a quest that already exists.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandQuest : GAICommand
{
    public override int EntityType => 1148;

    public int Amount { get; set; }
    public int Gofail { get; set; }
    public int Gomarkup { get; set; }
    public int Goon { get; set; }
    public int Id { get; set; }
    public int Mission { get; set; }
    public sbyte Obligatory { get; set; }
    public sbyte Repeatable { get; set; }
    public int Timer { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Id >= 0, "Invalid id = ", Id);
        GAICheck.that(Mission >= 0, "Invalid mission = ", Mission);
        GAICheck.condition(Mission, Amount);
        GAICheck.that(Obligatory >= 0, "Invalid obligatory = ", Obligatory);
        GAICheck.that(Timer >= 0, "Invalid timer = ", Timer);
        GAICheck.that(Gomarkup >= -1, "Invalid gomarkup = ", Gomarkup);
        GAICheck.that(Gofail >= 0, "Invalid gofail = ", Gofail);
        GAICheck.that(Repeatable is 0 or 1, "Invalid repeatable = ", Repeatable);
        GAICheck.that(X >= -1, "Invalid (too few) x = ", X);
        // For a COUNTER mission X can be a counter id instead of a column, so the map width
        // doesn't limit it.
        GAICheck.that(X < battle.Map.MapW || Mission == QuestCondition.COUNTER, "Invalid (too much) x = ", X);
        GAICheck.that(Y >= -1, "Invalid (too few) y = ", Y);
        GAICheck.that(Y < battle.Map.MapH, "Invalid (too much) y = ", Y);
        return -1;
    }

    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        Quest quest = create(battle, side);
        // This particular place value makes the quest start with an empty list of picked chests;
        // the test uses the coordinates after placeOf.
        if (Mission == QuestCondition.BONUS_CHEST_PICK && quest is { X: -1, Y: 1 })
        {
            side.BonusChestPicked.Clear();
        }

        // From OBLIGATORY_TUTORIAL upwards a quest belongs to the side alone, below that to the
        // whole alliance.
        bool ofSide = Obligatory >= Quest.OBLIGATORY_TUTORIAL;
        (ofSide ? side.Quests : battle.Alliances[side.Alliance].Quests).Add(quest);
    }

    private Quest create(Battle battle, BattleSide side)
    {
        Offset place = placeOf(battle, X, Y);
        bool evacuates = Mission is QuestCondition.EVACUATE_UNITS_SPECIFIC or QuestCondition.EVACUATE_UNITS_FAST;
        // The sign of Goon selects the outcome it applies to, and both results are absolute ticks.
        // At tick 1000, 50 gives GoOn 1050, while -50 gives GoOnFail 1050; 0 leaves both at 0. A
        // counter id is read from the raw X, and an X of 0 or less falls back to the side's
        // counter.
        return new Quest
        {
            Side = side,
            Id = Id,
            Mission = Mission,
            Obligatory = Obligatory,
            Amount = Amount,
            Repeatable = Repeatable != 0,
            Timer = Timer,
            GoTo = Gomarkup,
            GoToFail = Gofail,
            GoOn = Goon > 0 ? battle.GlobalTick + Goon : 0,
            GoOnFail = Goon < 0 ? battle.GlobalTick - Goon : 0,
            X = place.X,
            Y = place.Y,
            Objects = battle.QuestDynamics,
            Counter = Mission == QuestCondition.COUNTER && X > 0 ? findCounter(battle, X) : side.Counter,
            Gather = battle.GatherArea,
            Evacuation = evacuates && battle.EvacList.Count > 0 ? battle.EvacList[^1] : null,
        };
    }
}
