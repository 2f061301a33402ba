/*
 * Fills an error report with the state of the battle, and has to work at whatever point of loading
 * the error comes. The base class writes start mode, loading status, battle and map first, with -1
 * or "null" where something does not exist yet, and adds the ticks only once the battle is
 * initialized. The two sealed classes choose whether ticks and orders are read from the logic or
 * the graphics side. The graphics one also adds network and screen state.
 */
using static com.stonecrow.vyr.scenes.battle.ClientBattleContext;

namespace com.stonecrow.vyr.scenes.battle.logging;

/// <summary>Adds the battle's state to error reports. The sessions' ids stay out: they would let a reader take over the player's seat.</summary>
public abstract class AbstractBattleInfoLogCollector : AbstractEmberInfoLogCollector
{
    protected abstract AbstractCurrents Batch { get; }

    protected abstract AbstractAICommandsCurrents Orders { get; }

    public override void Collect(ClientEventPairList contextInfo)
    {
        contextInfo.Add(CEParamNameS.StartMode, StartMode);
        contextInfo.Add(CEParamNameS.LoadingStatus, ClientContext.LoadingStatus.CurrentStateFullName);
        contextInfo.Add(CEParamNameS.ServerAddress, ServerAddress?.ToString() ?? "undefined");
        AddBattle(contextInfo);
        AddMap(contextInfo, BattleMapInfo);
        // Written before the check, so that a report without ticks says itself why they are
        // missing.
        contextInfo.Add(CEParamNameB.IsInitialized, IsInitialized);
        if (IsInitialized)
            AddTicks(contextInfo);
    }

    private static void AddBattle(ClientEventPairList list)
    {
        // The cast to a nullable type lets the checks below treat the battle as possibly absent,
        // as it is when an error comes early.
        var (battle, mission) = ((Battle?)ClientBattleContext.Battle, Description?.Mission);
        list.Add(CEParamNameI.BattleId, BattleId);
        list.Add(CEParamNameI.OwnSideId, OwnSide?.Id ?? -1);
        list.Add(CEParamNameI.ResumptionStartTime, ResumptionStartTime);
        list.Add(CEParamNameI.ResumptionTick, ResumptionTick);
        list.Add(CEParamNameI.LogicVersion, battle?.Version ?? -1);
        list.Add(CEParamNameS.Mission, mission?.ToString() ?? "null");
        list.Add(CEParamNameI.MissionId, mission?.Id ?? -1);
        list.Add(CEParamNameI.MapId, mission?.Map?.Id ?? -1);
        list.Add(CEParamNameS.PlayersType, PlayersType);
        // Without a battle this reads Normal, the same as a real normal battle. The LogicVersion
        // of -1 above tells the two apart.
        list.Add(CEParamNameS.Difficulty, battle == null ? ClientBattleDifficulty.Normal : (ClientBattleDifficulty)battle.Difficulty);
        if (BattleStartModeHelper.IsReplay)
            list.Add(CEParamNameI.ReplayIndex, ReplayIndex);
    }

    private static void AddMap(ClientEventPairList list, InitializationBattleMapInfo? map)
    {
        // BattleMapInfo appears only when there is no map; the two file names are added in either
        // case.
        if (map == null)
            list.Add(CEParamNameS.BattleMapInfo, "null");
        list.Add(CEParamNameS.MapPrefabFilename, map?.MapPrefabFilename ?? "null");
        list.Add(CEParamNameS.MinimapTextureFilename, map?.MinimapTextureFilename ?? "null");
    }

    /// <summary>
    /// Called only when IsInitialized holds. Tick and MaxWorkingTick depend on the side that the
    /// subclass picks, while the finish ticks come from the shared context.
    /// </summary>
    private void AddTicks(ClientEventPairList list)
    {
        list.Add(CEParamNameI.CurrentTick, Batch.Tick);
        list.Add(CEParamNameI.BattleFinishTick, BattleFinishTick);
        list.Add(CEParamNameI.BattleSideFinishTick, BattleSideFinishTick);
        list.Add(CEParamNameI.ActualBattleFinishTick, ActualBattleFinishTick);
        list.Add(CEParamNameI.MaxWorkingTick, Orders.MaxWorkingTick);
        list.Add(CEParamNameB.IsFastExecution, Batch.IsFastExecution);
    }
}

public sealed class BattleLogicInfoLogCollector : AbstractBattleInfoLogCollector
{
    protected override AbstractCurrents Batch => LogicCommandContext.Logic;

    protected override AbstractAICommandsCurrents Orders => AICommandContext.Logic;
}

public sealed class BattleGraphicsInfoLogCollector : AbstractBattleInfoLogCollector
{
    protected override AbstractCurrents Batch => LogicCommandContext.Graphics;

    protected override AbstractAICommandsCurrents Orders => AICommandContext.Graphics;

    /// <summary>
    /// The names of the last messages go in even before initialization, and read "null" without a
    /// network or a message. What follows the check needs the initialized battle and its screen.
    /// </summary>
    public override void Collect(ClientEventPairList contextInfo)
    {
        base.Collect(contextInfo);
        contextInfo.Add(CEParamNameS.LastReceivedMessageClass, ClientBattleContext.Network?.LastReceivedMessageClass?.Name ?? "null");
        contextInfo.Add(CEParamNameS.LastSendedMessageClass, ClientBattleContext.Network?.LastSendedMessageClass?.Name ?? "null");
        if (!IsInitialized)
            return;
        contextInfo.Add(CEParamNameB.HaveAlliedPlayers, ClientBattleHelper.IsHaveAlliedPlayers());
        contextInfo.Add(CEParamNameS.EffectOptimizator, BattleOptimizator.EffectOptimizator.GetType().Name);
        contextInfo.Add(CEParamNameS.ActiveLayout, Screen.GUIBattleDispatcher.ActiveLayout.ToTypeNameNullable());
        contextInfo.Add(CEParamNameS.Selection, Describe(Selection));
    }

    /// <summary>
    /// Units 4 and 7 give "Units[4, 7]", and other kinds of selection give just the name of their
    /// type. SelectedBuilding must be set whenever the type is Building.
    /// </summary>
    private static string Describe(UnitSelection selection) => selection.SelectionType switch
    {
        UnitSelectionType.Building => $"Buildings[{selection.SelectedBuilding!.Id}]",
        UnitSelectionType.Units => $"Units[{string.Join(", ", selection.SelectedUnits.Select(unit => unit.Id))}]",
        var other => other.ToString(),
    };
}
