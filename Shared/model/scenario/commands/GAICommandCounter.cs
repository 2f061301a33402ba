/*
 * Creates a counter for a side from the script's id, type and subtype. It becomes the side's
 * current counter and is also stored under its id, and commands such as GAICommandCounterInc and
 * GAICommandCounterJump name a counter by id.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCounter : GAICommand
{
    public const sbyte COUNTER_BU_CONSTR = 0;
    public const sbyte COUNTER_UN_TRAIN = 1;
    public const sbyte COUNTER_BU_LOSE = 2;
    public const sbyte COUNTER_UN_LOSE = 3;
    public const sbyte COUNTER_SIMPLE = 4;
    public const sbyte COUNTER_QUEST = 5;
    public const sbyte COUNTER_EVACUATE = 6;
    public const sbyte COUNTER_EVAC_REMOVE = 7;
    public const sbyte COUNTER_CHEST = 8;
    public const sbyte COUNTER_CHECKPOINT = 9;

    public override int EntityType => 1113;

    public sbyte BuUn { get; set; }
    public int Id { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Type >= 0, "Invalid type = ", Type);
        GAICheck.that(Subtype >= 0, "Invalid subtype = ", Subtype);
        return -1;
    }

    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        side.Counter = new Counter { Id = Id, BuUn = BuUn, Type = Type, Subtype = Subtype };
        // Both places hold the same object, so a change made through one shows in the other. A
        // counter already stored under this id is replaced.
        side.Counters[Id] = side.Counter;
    }
}
