/*
 * Lets a tutorial quest wait until a certain order is sent. The base class listens to sent orders
 * between OnActivate and OnDeactivate and puts each to the test that the derived class hands to
 * its constructor. A match is remembered for Check and makes the quest look at its conditions at
 * once. The count of bought units differs: it keeps a number instead of the flag and waits to be
 * asked.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.tutorial;

/// <summary>
/// A new member needs either a case in OrderFor or a member of the same name in
/// ClientUnitStateSpecType, or else Enum.Parse throws.
/// </summary>
public enum ClientGAITFCUnitStateSpecType
{
    Defend = 1, ToSiege, FromSiege, ToShield, FromShield, ToFog, FromFog, FighterGuard, HoldPosition, Hide, Unhide,
    Stop = 100,
}

/// <summary>Met by an order that the player sends while it is active; the quest then ends within that very call.</summary>
public abstract class GUIBattleTutorialOrderCondition(Predicate<AIComm> isAwaited) : GUIBattleTutorialQuestFinishCondition
{
    private bool m_isCompleted;

    public override void OnActivate()
    {
        // An item can be left and chosen again, and an order from the earlier time must not count.
        m_isCompleted = false;
        AICommandHelper.OnAICommandSended += OnAICommandSended;
    }

    /// <summary>
    /// Pairs with OnActivate: a subscription left behind would go on answering orders after the
    /// item is gone.
    /// </summary>
    public override void OnDeactivate() => AICommandHelper.OnAICommandSended -= OnAICommandSended;

    public override bool Check() => m_isCompleted;

    /// <summary>
    /// Both sides are normalized, so ids that reduce to the same one count as the same type.
    /// </summary>
    protected static bool IsSameType(int a, int b) => EntityUtils.NormalizePrototypeId(a) == EntityUtils.NormalizePrototypeId(b);

    protected virtual void OnAwaitedOrder()
    {
        m_isCompleted = true;
        // The flag has to be set by now, because the quest asks Check within this call.
        Quest.CheckQuestFinished();
    }

    private void OnAICommandSended(AIComm order)
    {
        if (isAwaited(order))
            OnAwaitedOrder();
    }
}

public sealed class GUIBattleTutorialQuestFinishConditionBoostApply(int boostPrototypeId)
    : GUIBattleTutorialOrderCondition(order => order is AICommBoost boost && IsSameType(boost.BoostId, boostPrototypeId));

public sealed class GUIBattleTutorialQuestFinishConditionBuildingBuild(int prototypeId)
    : GUIBattleTutorialOrderCondition(order => order is AICommBuSet placed && IsSameType(placed.BuType, prototypeId));

public sealed class GUIBattleTutorialQuestFinishConditionDemining() : GUIBattleTutorialOrderCondition(order => order is AICommMineSweep);

public sealed class GUIBattleTutorialQuestFinishConditionMining() : GUIBattleTutorialOrderCondition(order => order is AICommMineLay);

public sealed class GUIBattleTutorialQuestFinishConditionSendAIComm(int type) : GUIBattleTutorialOrderCondition(order => order.Type == type);

public sealed class GUIBattleTutorialQuestFinishConditionUnitBombersTargeting() : GUIBattleTutorialOrderCondition(order => order is AICommUnitBombersTargeting);

public sealed class GUIBattleTutorialQuestFinishConditionUnitOrdered(int[] buildingIds, int unitPrototypeId)
    : GUIBattleTutorialOrderCondition(order => order is AICommBuyUnit bought && buildingIds.Contains(bought.Bu) && IsSameType(bought.UnType, unitPrototypeId));

/// <summary>Whichever units are sent there.</summary>
public sealed class GUIBattleTutorialQuestFinishConditionUnitsMoved(Recti rect)
    : GUIBattleTutorialOrderCondition(order => order is AICommUnitsMove move && rect.Contains(move.X, move.Y));

/// <summary>Without a building (-1) there is nothing to wait for.</summary>
public sealed class GUIBattleTutorialQuestFinishConditionBuildingRepair(int buildingId)
    : GUIBattleTutorialOrderCondition(order => order is AICommBuildingRepair repair && repair.Bu == buildingId)
{
    private readonly bool m_hasNoBuilding = buildingId == -1;

    /// <summary>
    /// With -1 it holds before any order, so the quest can end at its first check.
    /// </summary>
    public override bool Check() => m_hasNoBuilding || base.Check();
}

/// <summary>Counts on through all the times that its item is active.</summary>
public sealed class GUIBattleTutorialQuestFinishConditionBuyUnitCount(int unitTypeId, int conditionCount)
    : GUIBattleTutorialOrderCondition(order => order is AICommBuyUnit bought && EntityUtils.NormalizePrototypeId(bought.UnType) == unitTypeId)
{
    /// <summary>
    /// The test normalizes only the bought unit's id, so unitTypeId must be given in normalized
    /// form.
    /// </summary>
    private int m_currentCount;

    /// <summary>
    /// With a count of 3, the third matching order gives 3 &gt;= 3; with 0 it is met at once.
    /// </summary>
    public override bool Check() => m_currentCount >= conditionCount;

    /// <summary>
    /// Does not call the quest, so the end waits for the quest's next check, such as the one in its
    /// Update.
    /// </summary>
    protected override void OnAwaitedOrder() => m_currentCount++;
}

public sealed class GUIBattleTutorialQuestFinishConditionUnitsSpec(ClientGAITFCUnitStateSpecType state) : GUIBattleTutorialOrderCondition(OrderFor(state))
{
    /// <summary>The order to defend travels as a patrol from here.</summary>
    private const int DefendX = -100;

    /// <summary>
    /// Four states have orders of their own; the other defined ones are carried over by name, not
    /// by number. ToSiege is 2 here, but the order is compared with whatever number
    /// ClientUnitStateSpecType gives to ToSiege. An undefined value, such as 50, goes to Illegal.
    /// </summary>
    private static Predicate<AIComm> OrderFor(ClientGAITFCUnitStateSpecType state) => state switch
    {
        ClientGAITFCUnitStateSpecType.Defend => order => order is AICommUnitsPatrolTargeting { X1: DefendX },
        ClientGAITFCUnitStateSpecType.FighterGuard => order => order is AICommFightersGuard,
        ClientGAITFCUnitStateSpecType.HoldPosition => order => order is AICommUnitsHoldPosition,
        ClientGAITFCUnitStateSpecType.Stop => order => order is AICommUnitsStop,
        _ when Enum.IsDefined(state) => SpecOrder(Enum.Parse<ClientUnitStateSpecType>(state.ToString())),
        _ => Illegal(state),
    };

    private static Predicate<AIComm> SpecOrder(ClientUnitStateSpecType state) => order => order is AICommUnitsSpec spec && spec.State == (int)state;

    private static Predicate<AIComm> Illegal(ClientGAITFCUnitStateSpecType state)
    {
        SCDebug.Error($"Illegal value of state (state={state})");
        // The error is only logged; the condition stays in the quest and is never met.
        return _ => false;
    }
}
