/*
 * Moves a stored objective of a side to a new state and announces this if the side is the own one.
 * The objective must have been added before by GAICommandObjectiveAdd, because it is looked up by
 * Id in the side's list.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandObjectiveChange : GAICommand
{
    public override int EntityType => 1142;

    public int Id { get; set; } = 1;
    public sbyte State { get; set; } = 1;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(State >= 0, "Invalid state = ", State);
        GAICheck.that(Id >= 0, "Invalid id = ", Id);
        return -1;
    }

    /// <summary>An objective changes once; a quick one, which has no id, is only shown.</summary>
    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        bool own = side == battle.OwnSide;
        if (Id == 0)
        {
            if (own)
            {
                battle.CommandAdd.addCommandObjective(0, BattleObjective.OBJECTIVE_TYPE_QUICK, 0, State, true);
            }

            return;
        }

        BattleObjective objective = side.Objectives.Find(known => known.Id == Id);
        // Covers both an unknown id, where Find gives null, and an objective that has already left
        // state 0.
        if (objective is not { State: 0 })
        {
            return;
        }

        objective.State = State;
        if (own)
        {
            announce(battle, objective);
        }
    }

    private void announce(Battle battle, BattleObjective objective)
    {
        // Primary objectives are announced in full even after the battle is decided; others get
        // sound and dialog only while no alliance has won.
        bool sound = objective.Type == BattleObjective.OBJECTIVE_TYPE_PRIMARY || battle.WinAlliance == Battle.WIN_ALLIANCE_UNKNOWN;
        battle.CommandAdd.addCommandObjective(Id, objective.Type, 0, State, sound);
        if (sound)
        {
            // The header is picked by offset, so State 1 uses the string right after
            // OBJECTIVE_HEADER.
            battle.CommandAdd.addCommandDialog(1, 0, objective.StrId, BattleObjective.OBJECTIVE_HEADER + State, 0, 0, 0);
        }
    }
}
