/*
 * Gives a side a new objective and, if that side is the own side of this battle, announces it.
 * Primary and secondary objectives are stored in the side's list with an Id from 1 up, where
 * GAICommandObjectiveChange later finds them by that Id. Quick ones have Id 0 and are only shown.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandObjectiveAdd : GAICommand
{
    public override int EntityType => 1141;

    public int Id { get; set; } = 1;
    public int StringId { get; set; }
    public sbyte Type { get; set; }

    private bool Quick => Type == BattleObjective.OBJECTIVE_TYPE_QUICK;

    /// <summary>In a mission it also enters the objective into what the best player would reach.</summary>
    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Type is >= BattleObjective.OBJECTIVE_TYPE_PRIMARY and <= BattleObjective.OBJECTIVE_TYPE_QUICK, "Invalid type = ", Type);
        GAICheck.that(Quick ? Id == 0 : Id >= 1, "Invalid id = ", Id);
        GAICheck.that(StringId >= 0, "Invalid (too few) stringId = ", StringId);
        // This check also changes the battle: each call appends one more ideal objective, already
        // achieved, and may raise the ideal count.
        if (battle.Pve && !Quick)
        {
            BattleSide side = battle.Sides[SideId];
            side.ObjectivesIdeal ??= new List<BattleObjective>(4);
            side.ObjectivesIdeal.Add(create(BattleObjective.STATE_ACHIEVED));
            side.ObjectivesCountIdeal = count(side.ObjectivesCountIdeal);
        }

        return -1;
    }

    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        if (!Quick)
        {
            side.Objectives.Add(create(BattleObjective.STATE_OPEN));
            side.ObjectivesCount = count(side.ObjectivesCount);
        }

        // Other sides keep their objective in the list, but nothing is shown for them.
        if (side != battle.OwnSide)
        {
            return;
        }

        battle.CommandAdd.addCommandObjective(Id, Type, StringId, 0, Type != BattleObjective.OBJECTIVE_TYPE_SECONDARY);
        if (Type == BattleObjective.OBJECTIVE_TYPE_PRIMARY)
        {
            battle.CommandAdd.addCommandDialog(1, 0, StringId, BattleObjective.OBJECTIVE_HEADER, 0, 0, 0);
        }
    }

    private BattleObjective create(sbyte state) => new() { Id = Id, Type = Type, StrId = StringId, State = state };

    /// <summary>
    /// The count is the highest secondary id, not a tally. With 2 known, Id 3 gives 3 and Id 1
    /// leaves 2; primary objectives don't affect it.
    /// </summary>
    private sbyte count(sbyte known) =>
        Type == BattleObjective.OBJECTIVE_TYPE_SECONDARY && known < Id ? (sbyte)Id : known;
}
