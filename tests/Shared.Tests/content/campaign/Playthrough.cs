using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.content.campaign;

/// <summary>How one battle of a mission went, without a window.</summary>
/// <param name="Opposition">The price of all the troops that the enemy had on the field.</param>
/// <param name="Losses">The price of the troops that the player lost.</param>
internal sealed record Playthrough(bool IsWon, double Minutes, bool HasAllAims, int Opposition, int Losses)
{
    private const int TicksOfMinute = 600, Patience = 15 * TicksOfMinute;

    public static Playthrough Of(BattleContent content, MissionDescription mission, int seed, bool waits = false)
    {
        var battle = content.CreateBattle(BattleSetup.Of(mission, BattleSeat.Of(mission, mission.Fraction.Id), seed));
        battle.init();
        var player = waits ? null : new ScriptedPlayer(battle, Plans.ByScript[mission.Gai]);
        var (own, others) = (new HashSet<Unit>(), new HashSet<Unit>());
        while (battle.WinAlliance == Battle.WIN_ALLIANCE_UNKNOWN ? battle.GlobalTick < Patience : battle.WinTick > 1)
        {
            BattleAct.process(battle);
            player?.Act();
            if (battle.GlobalTick % 10 != 0)
                continue;
            own.UnionWith(battle.Sides[1].Units.OfType<Unit>());
            others.UnionWith(battle.Sides[2].Units.OfType<Unit>());
        }

        int aims = battle.Sides[1].Objectives.Count(aim => aim is { Type: BattleObjective.OBJECTIVE_TYPE_SECONDARY, State: BattleObjective.STATE_ACHIEVED });
        return new(battle.WinAlliance == 0, (double)battle.GlobalTick / TicksOfMinute, aims == mission.AimStr.Count(),
            others.Sum(unit => unit.UnType.Price), own.Where(unit => unit.Life <= 0).Sum(unit => unit.UnType.Price));
    }
}
